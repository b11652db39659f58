namespace MetaGame;

/// <summary>The doll house needs no arguments.</summary>
public readonly record struct ZuraVerovRunArgs;
