using Quarn.Core;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>Five lines run along the spline: its sides, the inner edges of the sprite's sides, and the middle.</summary>
public class SplineSlicedMeshBuilder
{
    private static readonly Vector3 s_up = -Vector3.UnitZ;

    private readonly List<Vector3>[] _lines = [[], [], [], [], []];
    private readonly float[] _textureYCoords = new float[5];

    public void Build(QuarnSplineGeometry geometry, SplineMeshCache result, Sprite sprite, RangeFloat curveRange, Color color, float width, float spriteScale)
    {
        result.Clear();
        if (geometry.points.Count < 2)
            return;
        float unit = spriteScale / sprite.PixelsPerUnit, half = width / 2;
        float top = Math.Min(sprite.Border.W * unit, half), bottom = Math.Min(sprite.Border.Y * unit, half);
        MakeLines(geometry, curveRange, half, top, bottom);

        Rect uv = sprite.Uv, pixels = sprite.Pixels;
        MakeTextureRows(uv, top / (pixels.Height * unit), bottom / (pixels.Height * unit));
        float left = sprite.Border.X, right = sprite.Border.Z, end = uv.X + uv.Width;
        float from = uv.X + uv.Width * left / pixels.Width, to = end - uv.Width * right / pixels.Width;

        int count = _lines[0].Count;
        AddRow(0, -Calc.Normal(geometry.GetPointInfo(curveRange.min).tangent) * left * unit, uv.X);
        for (int i = 0; i < count; i++)
            AddRow(i, Vector3.Zero, Calc.Mix(from, to, count > 1 ? i / (count - 1f) : 0));
        AddRow(count - 1, Calc.Normal(geometry.GetPointInfo(curveRange.max).tangent) * right * unit, end);
        result.BuildGridIndices(_lines.Length, count + 2);

        void AddRow(int point, Vector3 beyond, float u)
        {
            for (int line = 0; line < _lines.Length; line++)
                result.AddVertex(new SpriteMeshVertex(_lines[line][point] + beyond, new Vector2(u, _textureYCoords[line]), color));
        }
    }

    private void MakeLines(QuarnSplineGeometry geometry, RangeFloat range, float half, float top, float bottom)
    {
        geometry.GetDrawOffsetVertices(_lines[0], s_up, range, half, geometry.detail);
        geometry.GetDrawOffsetVertices(_lines[1], s_up, range, half - top, geometry.detail);
        geometry.GetDrawVertices(_lines[2], range, geometry.detail);
        geometry.GetDrawOffsetVertices(_lines[3], s_up, range, bottom - half, geometry.detail);
        geometry.GetDrawOffsetVertices(_lines[4], s_up, range, -half, geometry.detail);
    }

    private void MakeTextureRows(Rect uv, float top, float bottom)
    {
        float high = uv.Y + uv.Height;
        _textureYCoords[0] = high;
        _textureYCoords[1] = high - uv.Height * top;
        _textureYCoords[2] = uv.Y + uv.Height / 2;
        _textureYCoords[3] = uv.Y + uv.Height * bottom;
        _textureYCoords[4] = uv.Y;
    }
}
