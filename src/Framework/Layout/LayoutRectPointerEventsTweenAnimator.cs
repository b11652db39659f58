namespace Quarn.Controls.Layout;

/// <summary>The target grows under the finger and jumps at a click, also while the game's time stands still.</summary>
public sealed class LayoutRectPointerEventsTweenAnimator(SceneObject transform, ScaleTweenAnimatorArgs args) : LayoutRectPointerEventsAnimator
{
    private Tween? _tween;

    public override void OnEnter() => Play(ScaleTo(args.EnterScale));

    public override void OnExit() => Play(ScaleTo(1));

    public override void OnClick() => Play(Tween.Line().Then(ScaleTo(args.ClickScale)).Then(ScaleTo(args.EnterScale)));

    private void Play(Tween tween)
    {
        _tween?.Kill();
        _tween = tween.Unscaled();
    }

    private Tween ScaleTo(float scale) => Tween.Scale(transform, new Vector3(scale), args.Duration);
}
