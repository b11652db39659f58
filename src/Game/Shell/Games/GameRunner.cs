namespace MetaGame;

/// <summary>Plays one kind of game from start to end.</summary>
public abstract class GameRunner : Component;
