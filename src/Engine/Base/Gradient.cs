/*
 * Mixes colours linearly between keys and holds the end colours outside them.
 */
namespace Engine;

/// <summary>Colours along a way from 0 to 1.</summary>
public class Gradient
{
    private readonly (float At, Color Color)[] _keys;

    /// <summary>
    /// Sorts into its own array; keys at the same place keep their given order. One white key
    /// stands in for none, so At can count on a key.
    /// </summary>
    public Gradient(params (float At, Color Color)[] keys) => _keys = keys.Length == 0 ? [(0, Color.White)] : [.. keys.OrderBy(key => key.At)];

    public Color At(float t)
    {
        int next = 0;
        while (next < _keys.Length && _keys[next].At <= t)
            next++;
        if (next == 0 || next == _keys.Length)
            return _keys[next == 0 ? 0 : ^1].Color;
        var (from, to) = (_keys[next - 1], _keys[next]);
        return Color.Mix(from.Color, to.Color, (t - from.At) / (to.At - from.At));
    }
}
