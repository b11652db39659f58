namespace MetaGame.MiniGames;

/// <summary>How a game's menu ended, and what the child chose there.</summary>
public sealed record MenuSceneResult(RodIrozEceneResult SceneResult, string MenuResult);
