namespace Utils.Tweens;

/// <summary>Keeps the weight of one layer, and blends it.</summary>
public class AnimatorLayerTween : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private float _weight;
    private Tween? _weightTween;
    private int _layerIndex;

    [FromScene] public string layerName = "";
    [FromScene] public bool needEase;
    [FromScene] public Ease easeType = Ease.OutElastic;

    /// <summary>0 to 1.</summary>
    public float weight
    {
        get => _weight;
        set => SetWeight(value);
    }

    public void SetWeight(float value)
    {
        _weight = Math.Clamp(value, 0, 1);
        _animator.Weigh(_layerIndex, value);
    }

    public virtual Tween SetWeightTween(float value, float duration)
    {
        _weightTween = Tween.Float(() => _weight, SetWeight, value, duration);
        if (needEase)
            _weightTween.By(easeType);
        return _weightTween;
    }

    public virtual void KillTween() => _weightTween?.Kill();

    protected override void OnCreated()
    {
        _layerIndex = _animator.Layer(layerName);
        SetWeight(_weight);
    }

    protected override void OnDestroyed() => KillTween();
}
