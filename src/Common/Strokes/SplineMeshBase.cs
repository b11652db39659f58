using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>A sprite along a spline.</summary>
[Needs(typeof(Model))]
public abstract class SplineMeshBase : SplineMeshAmountBase
{
    private static readonly string MainTex = "_MainTex";

    [FromScene] private QuarnSpline _spline;
    [FromScene] private Sprite _sprite;
    [FromScene] private Color _color = Color.White;
    [FromScene] private float _spriteScale = 1;
    [FromScene] private float _startAmount;
    [FromScene] private float _finishAmount = 1;

    private readonly SplineMeshCache _quarnMesh = new();
    private readonly QuarnSplineGeometry _splineGeometry = new();
    private Sprite? _shown;

    public override float StartAmount { get => _startAmount; set => _startAmount = value; }

    public override float FinishAmount { get => _finishAmount; set => _finishAmount = Math.Clamp(value, 0, 1); }

    public Color Color { get => _color; set => _color = value; }

    protected override void OnLateFrame()
    {
        if (_spline == null)
            return;
        var model = Object.Get<Model>()!;
        if (_shown != _sprite)
        {
            _shown = _sprite;
            model.OwnMaterial.Set(MainTex, TextureOf(_sprite));
        }
        _spline.CopyTo(_splineGeometry);
        Build(_splineGeometry, _quarnMesh, _sprite, new RangeFloat(_startAmount, _finishAmount), _spriteScale);
        _quarnMesh.Apply(model.OwnMesh);
        OnBuilt(_spline);
    }

    protected abstract void Build(QuarnSplineGeometry geometry, SplineMeshCache result, Sprite sprite, RangeFloat curveRange, float spriteScale);

    protected virtual Texture TextureOf(Sprite sprite) => sprite.Texture;

    protected virtual void OnBuilt(QuarnSpline spline) { }
}
