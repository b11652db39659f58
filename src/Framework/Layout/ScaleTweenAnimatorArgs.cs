namespace Quarn.Controls.Layout;

/// <summary>How buttons grow under a finger.</summary>
public class ScaleTweenAnimatorArgs
{
    [FromScene] private float _enterScale = 1.1f;
    [FromScene] private float _clickScale = 1.2f;
    [FromScene] private float _duration = 0.1f;

    public float EnterScale => _enterScale;

    public float ClickScale => _clickScale;

    public float Duration => _duration;
}
