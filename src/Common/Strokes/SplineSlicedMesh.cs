using Quarn.Core;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>The sprite's ends and sides keep their size, like those of a sliced picture; its middle stretches along the spline.</summary>
public class SplineSlicedMesh : SplineMeshBase
{
    [FromScene] private float _width = 2;

    private readonly SplineSlicedMeshBuilder _meshBuilder = new();

    public override float StartAmount { get => base.StartAmount; set => base.StartAmount = Math.Clamp(value, 0, 1); }

    protected override void Build(QuarnSplineGeometry geometry, SplineMeshCache result, Sprite sprite, RangeFloat curveRange, float spriteScale) =>
        _meshBuilder.Build(geometry, result, sprite, curveRange, Color, _width, spriteScale);
}
