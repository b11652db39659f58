namespace Engine;

/// <summary>Keys that do something else than write a letter.</summary>
internal enum TypingKey { Back, Delete, Left, Right, Home, End, Enter, Escape }
