namespace Quarn.Core.Asyncs.Internal;

/// <summary>A clock of whole ticks, so that long runs don't drift.</summary>
internal record struct CurrentTime(ulong time, ulong unscaledTime, ulong frame)
{
    public const ulong timeResolution = 65535;

    public static CurrentTime operator +(CurrentTime a, CurrentTime b) =>
        new(a.time + b.time, a.unscaledTime + b.unscaledTime, a.frame + b.frame);

    /// <summary>Less than nothing counts as nothing. Half the range is kept free, so that an endless delay doesn't come out in the past.</summary>
    public static ulong FromSeconds(float delay) => (ulong)Math.Max((long)MathF.Round(delay * timeResolution), 0);

    public readonly ulong GetTime(TimeMode mode) => mode switch
    {
        TimeMode.Scaled => time,
        TimeMode.Unscaled => unscaledTime,
        TimeMode.Frames => frame,
        _ => 0,
    };
}
