namespace Utils.Movers.Core.LerpMove;

[Flags]
public enum TerminateFlags
{
    None,

    /// <summary>A body stops at once instead of rolling on.</summary>
    ResetInertia,
}
