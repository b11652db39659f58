using Velko.UI;

namespace Velko.Transition;

public sealed class FadeTransition : TransitionAnimation
{
    [FromScene] private GraphicsPack fadeGraphics;
    [FromScene] private float duration = 1;

    protected override Tween DoBeginAnimation() =>
        Tween.Line().Call(() => Object.Active = true).Then(fadeGraphics.DOFade(1, duration));

    protected override void DoBeginInstantly()
    {
        Object.Active = true;
        fadeGraphics.SetAlpha(1);
    }

    protected override Tween DoFinishAnimation() =>
        Tween.Line().Then(fadeGraphics.DOFade(0, duration)).Call(() => Object.Active = false);

    protected override void DoFinishInstantly()
    {
        fadeGraphics.SetAlpha(0);
        Object.Active = false;
    }
}
