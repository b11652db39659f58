namespace Quarn.Fx.Sprites.Coloring;

/// <summary>Colours that spread over their areas, each from a place of its own.</summary>
/// <param name="colors">From area 1 on, at most 64.</param>
public sealed class FillAmountPalette(ReadOnlySpan<Color> colors) : Palette(colors, rows: 2)
{
    /// <summary>So far behind the colours their places stand.</summary>
    private const int FirstPoint = 64;
    private readonly Vector3[] _points = new Vector3[FirstPoint + 1];

    /// <param name="point">Where in the picture it began, from 0 to 1, and how far it has come: 1 is all over.</param>
    public void SetPosition(int area, Vector3 point)
    {
        _points[area] = point;
        Apply();
    }

    protected override void Apply()
    {
        for (int i = 1; i < _points.Length; i++)
            Write(FirstPoint + i, new Color(_points[i].X, _points[i].Y, _points[i].Z));
        base.Apply();
    }
}
