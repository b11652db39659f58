namespace Quarn.Controls.Layout;

public enum LayoutRectPointerEventsAnimations
{
    None = 0,
    TweenScale = 1,
}
