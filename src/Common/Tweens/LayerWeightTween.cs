namespace Utils.Tweens;

/// <summary>Blends a layer of an animator in or out.</summary>
public class LayerWeightTween(Animator animator, int layer)
{
    public Tween Do(float value, float duration) => Tween.Float(GetWeight, SetWeight, value, duration);

    public float GetWeight() => animator.Weight(layer);

    public void SetWeight(float value) => animator.Weigh(layer, value);
}
