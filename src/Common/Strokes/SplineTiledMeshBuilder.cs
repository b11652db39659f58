using Quarn.Core;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

public class SplineTiledMeshBuilder
{
    private static readonly Vector3 s_up = -Vector3.UnitZ;

    private readonly List<Vector3> _leftVertices = [], _midVertices = [], _rightVertices = [];
    private readonly List<float> _verticesLength = [];

    public void Build(QuarnSplineGeometry geometry, SplineMeshCache result, Sprite sprite, RangeFloat curveRange, Color color, float spriteScale, bool adaptive)
    {
        result.Clear();
        if (geometry.points.Count < 2)
            return;
        float unit = spriteScale / sprite.PixelsPerUnit, half = sprite.Pixels.Height * unit / 2;
        geometry.GetDrawOffsetVertices(_leftVertices, s_up, curveRange, half, geometry.detail);
        geometry.GetDrawVertices(_midVertices, curveRange, geometry.detail);
        geometry.GetDrawOffsetVertices(_rightVertices, s_up, curveRange, -half, geometry.detail);
        Measure();

        float tile = sprite.Pixels.Width * unit, length = _verticesLength[^1];
        if (adaptive)
            tile = length / Math.Max(MathF.Round(length / tile), 1);
        for (int i = 0; i < _midVertices.Count; i++)
        {
            float u = tile > 0 ? _verticesLength[i] / tile : 0;
            result.AddVertex(new SpriteMeshVertex(_leftVertices[i], new Vector2(u, 0), color));
            result.AddVertex(new SpriteMeshVertex(_midVertices[i], new Vector2(u, 0.5f), color));
            result.AddVertex(new SpriteMeshVertex(_rightVertices[i], new Vector2(u, 1), color));
        }
        result.BuildGridIndices(3, _midVertices.Count);
    }

    private void Measure()
    {
        _verticesLength.Clear();
        _verticesLength.Add(0);
        for (int i = 1; i < _midVertices.Count; i++)
        {
            var step = _midVertices[i] - _midVertices[i - 1];
            _verticesLength.Add(_verticesLength[^1] + new Vector2(step.X, step.Y).Length());
        }
    }
}
