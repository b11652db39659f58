namespace Quarn.Core;

/// <summary>Picks one of several by smooth noise.</summary>
public sealed class NoiseIndex
{
    [FromScene] private float _scale = 1;

    public static int GetNoiseValue(float u, float scale, int count) =>
        Math.Min(Math.Max((int)(Dice.Noise(scale * u, scale * u) * count), 0), count - 1);

    public int GetNoiseValue(float u, int count) => GetNoiseValue(u, _scale, count);
}
