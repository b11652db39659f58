namespace Quarn.Controls.Layout;

/// <summary>Tells of taps on its rectangle, which grows under the finger and clicks.</summary>
public class LayoutRectPointerEvents : LayoutRectEvents, IHoverable, IPressable, IReleasable, IClickable
{
    [FromScene] private LayoutRectPointerEventsAnimations _animation = LayoutRectPointerEventsAnimations.TweenScale;
    [FromScene] private bool _playAudio = true;
    private LayoutRectPointerEventsAnimator? _animator;

    public event LayoutPointerEvent? Enter;

    public event LayoutPointerEvent? Exit;

    public event LayoutPointerEvent? Down;

    public event LayoutPointerEvent? Up;

    public event LayoutPointerEvent? Click;

    public virtual void OnPointerEnter(Pointer pointer)
    {
        GetAnimator()?.OnEnter();
        Enter?.Invoke(new(LayoutRect, pointer));
    }

    public virtual void OnPointerExit(Pointer pointer)
    {
        GetAnimator()?.OnExit();
        Exit?.Invoke(new(LayoutRect, pointer));
    }

    public virtual void OnPointerDown(Pointer pointer) => Down?.Invoke(new(LayoutRect, pointer));

    public virtual void OnPointerUp(Pointer pointer) => Up?.Invoke(new(LayoutRect, pointer));

    public virtual void OnPointerClick(Pointer pointer)
    {
        GetAnimator()?.OnClick();
        if (_playAudio)
            LayoutAudio?.PlayClick();
        Click?.Invoke(new(LayoutRect, pointer));
    }

    // The settings come with the layout, which may be built after this component.
    private LayoutRectPointerEventsAnimator? GetAnimator() =>
        _animator ??= _animation == LayoutRectPointerEventsAnimations.TweenScale && ScaleTweenAnimatorArgs != null
            ? new LayoutRectPointerEventsTweenAnimator(Object, ScaleTweenAnimatorArgs)
            : null;
}
