namespace Quarn.Game.LearnWrite;

public readonly record struct SplinePathPointArgs(Vector3 Position, bool Visible = false);
