namespace Engine;

/// <summary>Ways to move along and to turn about.</summary>
[Flags]
public enum Axes { None, MoveX = 1, MoveY = 2, MoveZ = 4, TurnX = 8, TurnY = 16, TurnZ = 32 }
