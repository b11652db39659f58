namespace MetaGame;

/// <summary>One planned round.</summary>
public readonly record struct SceneTaskRunInfo(string Scene, string Task);
