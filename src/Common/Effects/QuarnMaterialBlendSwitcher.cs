using Quarn.Core;

namespace QuarnFx;

/// <summary>Fades a second material in and out, such as that of something wet.</summary>
public class QuarnMaterialBlendSwitcher : Component
{
    private const float amountEpsilon = 0.001f;

    private Drawable _renderer;
    private Color _colorFxOn;
    private float _amount;
    private Tween? _tween;

    /// <summary>Change with the one beside it.</summary>
    [FromScene] public Drawable[] renderers = [];
    [FromScene] public Material materialDefault;
    [FromScene] public Material materialFx;

    /// <summary>The colour of the second material whose alpha fades.</summary>
    [FromScene] public string fadeProperty = "_Reflection";

    /// <summary>Seconds for the whole way.</summary>
    [FromScene] public float duration = 0.3f;

    public void SetFx(bool value)
    {
        float target = value ? 1 : 0;
        _tween?.Kill();
        _tween = TweenAmount(target, duration * MathF.Abs(target - _amount));
    }

    public Tween TweenAmount(float value, float tweenDuration) => Tween.Float(GetAmount, SetAmount, value, tweenDuration).By(Ease.Linear);

    public float GetAmount() => _amount;

    public void SetAmount(float value)
    {
        _amount = value;
        UpdateFx();
    }

    public void UpdateFx()
    {
        bool isOn = _amount >= amountEpsilon;
        if (isOn)
            materialFx.Set(fadeProperty, _colorFxOn.Blend(Math.Clamp(_amount, 0, 1)));
        SetMaterial(isOn ? materialFx : materialDefault);
    }

    public void SetMaterial(Material material)
    {
        if (_renderer.Material == material)
            return;
        _renderer.Material = material;
        foreach (var renderer in renderers)
            renderer.Material = material;
    }

    protected override void OnCreated()
    {
        _renderer = Object.Get<Drawable>()!;
        materialFx = materialFx.Copy();
        _colorFxOn = materialFx.Get<Color>(fadeProperty);
    }

    protected override void OnDestroyed() => _tween?.Kill();
}
