namespace Quarn.Core;

/// <summary>The result of what has none.</summary>
public readonly struct VoidType
{
    public static VoidType empty => default;
}
