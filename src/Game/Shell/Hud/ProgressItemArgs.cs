namespace MetaGame.MiniGames.Progress;

public readonly record struct ProgressItemArgs;
