namespace Engine;

internal enum TouchKind { Move, Down, Up, Cancel }
