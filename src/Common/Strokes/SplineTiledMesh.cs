using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>The sprite again and again along the spline.</summary>
public class SplineTiledMesh : SplineMeshBase
{
    /// <summary>Stands at the spline's end.</summary>
    [FromScene] private Picture? _finalSprite;

    /// <summary>Stretches the sprite a little, so that only whole ones are seen.</summary>
    [FromScene] private bool _adaptive;

    private readonly SplineTiledMeshBuilder _meshBuilder = new();

    protected override void Build(QuarnSplineGeometry geometry, SplineMeshCache result, Sprite sprite, RangeFloat curveRange, float spriteScale) =>
        _meshBuilder.Build(geometry, result, sprite, curveRange, Color, spriteScale, _adaptive);

    protected override void OnBuilt(QuarnSpline spline)
    {
        if (_finalSprite != null && spline.points.Count > 0)
            _finalSprite.Object.Position = Vector3.Transform(spline.points[^1].position, Object.ToWorld);
    }

    protected override Texture TextureOf(Sprite sprite)
    {
        sprite.Texture.Repeat = true;
        return sprite.Texture;
    }
}
