namespace Quarn.Core.Asyncs.Internal;

/// <summary>A clock of whole ticks, so that long runs don't drift.</summary>
internal record struct CurrentTime(ulong time, ulong unscaledTime, ulong frame)
{
    public const ulong timeResolution = 65535;

    public static CurrentTime operator +(CurrentTime a, CurrentTime b) =>
        new(a.time + b.time, a.unscaledTime + b.unscaledTime, a.frame + b.frame);

    /// <summary>Less than nothing counts as nothing.</summary>
    public static ulong FromSeconds(float delay) => (ulong)MathF.Round(delay * timeResolution);

    public readonly ulong GetTime(TimeMode mode) => mode switch
    {
        TimeMode.Scaled => time,
        TimeMode.Unscaled => unscaledTime,
        TimeMode.Frames => frame,
        _ => 0,
    };
}
