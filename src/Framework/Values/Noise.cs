namespace Quarn.Core;

/// <summary>Chance without jumps: neighbouring inputs give neighbouring values.</summary>
public sealed class Noise
{
    [FromScene] private float _scale = 1;
    [FromScene] private RangeFloat _range = new(0.9f, 1.1f);

    public float GetNoiseValue(float u) => _range.Lerp(Dice.Noise(_scale * u, _scale * u));
}
