/*
 * Gives the cup its own type; its behaviour comes from ReturningThing.
 */
namespace MiniGames.Games.Teeth;

public sealed class Cup : ReturningThing;
