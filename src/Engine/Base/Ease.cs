/*
 * Wraps a function of time behind At. Both constructors end in the same delegate: a function is
 * kept as given, and keys are closed over by a call to Between, which uses Smooth inside each
 * section. Nothing clamps the input or the result, so Linear gives 2 for 2.
 */
namespace Engine;

/// <summary>How a value runs from 0 to 1: by a function or by keys with smooth ways between them.</summary>
public class Ease
{
    /// <summary>
    /// Static fields are set in the order they are written, so these must stay above s_named and
    /// Default, which read them. OutBack passes its goal, reaching about 1.1 near 0.58, before it
    /// settles at 1.
    /// </summary>
    public static readonly Ease Linear = new(t => t), Smooth = new(t => t * t * (3 - 2 * t)),
        InQuad = new(t => t * t), OutQuad = new(t => t * (2 - t)),
        InCubic = new(t => t * t * t), OutCubic = new(t => 1 - Cube(1 - t)),
        InOutCubic = new(t => t < 0.5f ? 4 * t * t * t : 1 - 4 * Cube(1 - t)),
        InOutSine = new(t => 0.5f - MathF.Cos(MathF.PI * t) / 2),
        OutBack = new(t => 1 + 2.70158f * Cube(t - 1) + 1.70158f * (t - 1) * (t - 1)),
        OutElastic = new(t => t <= 0 ? 0 : t >= 1 ? 1 : 1 + MathF.Pow(2, -10 * t) * MathF.Sin((t * 10 - 0.75f) * MathF.Tau / 3));

    private static readonly Dictionary<string, Ease> s_named = new()
    {
        ["linear"] = Linear, ["smooth"] = Smooth, ["in-quad"] = InQuad, ["out-quad"] = OutQuad, ["in-cubic"] = InCubic,
        ["out-cubic"] = OutCubic, ["in-out-cubic"] = InOutCubic, ["in-out-sine"] = InOutSine, ["out-back"] = OutBack, ["out-elastic"] = OutElastic,
    };

    private readonly Func<float, float> _run;

    public Ease(Func<float, float> run) => _run = run;

    public Ease(params (float At, float Value)[] keys) : this(t => Between(keys, t)) { }

    /// <summary>Of tweens that name none.</summary>
    public static Ease Default { get; set; } = OutQuad;

    /// <summary>The eases that data files can name.</summary>
    internal static IReadOnlyDictionary<string, Ease> Named => s_named;

    public float At(float t) => _run(t);

    internal static void Reset() => Default = OutQuad;

    private static float Cube(float t) => t * t * t;

    /// <summary>
    /// Keys must come in ascending order of At, as they are not sorted here. Without keys the value
    /// is t itself.
    /// </summary>
    private static float Between((float At, float Value)[] keys, float t)
    {
        if (keys.Length == 0)
            return t;
        int next = 0;
        // Finds the first key later than t; of keys at the same time, the last one counts.
        while (next < keys.Length && keys[next].At <= t)
            next++;
        if (next == 0)
            return keys[0].Value;
        if (next == keys.Length)
            return keys[^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        // The divisor is above zero, since from.At <= t < to.At. Keys (0, 0) and (1, 10) give
        // 1.5625 at 0.25.
        return Calc.Mix(from.Value, to.Value, Smooth.At((t - from.At) / (to.At - from.At)));
    }
}
