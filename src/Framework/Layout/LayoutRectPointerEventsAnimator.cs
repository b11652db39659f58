namespace Quarn.Controls.Layout;

/// <summary>How a target answers a finger.</summary>
public abstract class LayoutRectPointerEventsAnimator
{
    public abstract void OnEnter();

    public abstract void OnExit();

    public abstract void OnClick();
}
