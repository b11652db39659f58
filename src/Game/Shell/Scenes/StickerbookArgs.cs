namespace MetaGame;

/// <summary>A sticker book needs no arguments.</summary>
public sealed record StickerbookArgs;
