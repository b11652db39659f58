namespace Engine;

/// <summary>A value that code sets on an animator and that its exits and speeds read.</summary>
internal sealed record Parameter(string Name, ParameterKind Kind, float Start);
