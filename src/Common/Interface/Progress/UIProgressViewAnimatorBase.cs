namespace Utils.UI.Progress;

/// <summary>Is there only while something is under way.</summary>
public abstract class UIProgressViewAnimatorBase : Component
{
    [FromScene] private UIProgressViewBase progress;

    /// <summary>So near to both ends nothing counts as under way.</summary>
    [FromScene] private float trimRange = 0.01f;
    [FromScene] private bool _isVisible;

    protected override void OnCreated()
    {
        progress.onProgress += (_, e) => UpdateVisible(e.progressValue > trimRange && e.progressValue < 1 - trimRange);
        ApplyVisible(_isVisible);
    }

    protected abstract void Show();

    protected abstract void Hide();

    private void UpdateVisible(bool isVisible)
    {
        if (_isVisible == isVisible)
            return;
        _isVisible = isVisible;
        ApplyVisible(isVisible);
    }

    private void ApplyVisible(bool isVisible)
    {
        if (isVisible)
            Show();
        else
            Hide();
    }
}

public sealed class UIProgressTweenBlendSprite : UIProgressViewAnimatorBase
{
    [FromScene] private Picture sprite;
    [FromScene] private float duration = 0.1f;

    protected override void Show() => Tween.Fade(sprite, 1, duration);

    protected override void Hide() => Tween.Fade(sprite, 0, duration);
}
