namespace Velko.Transition;

/// <summary>Shows nothing: one scene simply follows the other.</summary>
public sealed class EmptyTransition : TransitionAnimation
{
    protected override Tween DoBeginAnimation() => Tween.Line();

    protected override void DoBeginInstantly()
    {
    }

    protected override Tween DoFinishAnimation() => Tween.Line();

    protected override void DoFinishInstantly()
    {
    }
}
