namespace MiniGames.Core;

/// <summary>A step that only changes the scenery: there is nothing in it to skip.</summary>
public abstract class GameScenarioTransition : GameScenarioBase;
