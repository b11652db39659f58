using Utils.Tweens;

namespace Zuraverov.Subgames.Balance;

/// <summary>Scales with two bowls. They always show which side is heavier, also while nobody plays with them.</summary>
public sealed class Libra : Component
{
    private const float Level = 0.5f;

    private int _left, _right;
    private Tween? _tilt;

    [FromScene] private AnimatorLayerTween _layerTween;
    [FromScene] public Bowl bowlLeft, bowlRight;

    /// <summary>So much more on one side, and it is down as far as it goes.</summary>
    [FromScene] public int maxBowWeight = 3;
    [FromScene] private float _animationDuration = 0.4f;

    /// <summary>How much more lies on the right.</summary>
    public int Difference => bowlRight.GetWeight() - bowlLeft.GetWeight();

    /// <summary>The same on both sides, and the beam has come to rest.</summary>
    public bool IsBalanced => _left == _right && _left > 0 && _tilt is { IsPlaying: false };

    protected override void OnFrame() => UpdateBalance();

    private void UpdateBalance()
    {
        int left = bowlLeft.GetWeight(), right = bowlRight.GetWeight();
        if (left == _left && right == _right)
            return;
        (_left, _right) = (left, right);
        AnimateBalance(left, right);
    }

    private void AnimateBalance(int left, int right)
    {
        _layerTween.KillTween();
        _tilt = _layerTween.SetWeightTween(Math.Clamp(Level + (right - left) * Level / maxBowWeight, 0, 1), _animationDuration);
    }
}
