namespace MetaGame;

public sealed record SubmenuMainSceneResult(string MenuResult);
