namespace Velko.Transition;

/// <summary>A paper sheet comes over the picture from one side and leaves to the other.</summary>
public sealed class SheetTransition : TransitionAnimation
{
    [FromScene] private SceneObject _sheet;
    [FromScene] private Speaker? _speaker;
    [FromScene] private Vector3 _from;
    [FromScene] private Vector3 _to;
    [FromScene] private float _coverSeconds = 0.5f;
    [FromScene] private float _leaveSeconds = 0.45f;

    protected override Tween DoBeginAnimation() => Tween.Line().Call(Appear).Then(Tween.Move(_sheet, Vector3.Zero, _coverSeconds, local: true).By(Ease.OutQuad));

    protected override void DoBeginInstantly()
    {
        Object.Active = true;
        _sheet.LocalPosition = Vector3.Zero;
    }

    protected override Tween DoFinishAnimation() =>
        Tween.Line().Then(Tween.Move(_sheet, _to, _leaveSeconds, local: true).By(Ease.InQuad)).Call(DoFinishInstantly);

    protected override void DoFinishInstantly() => Object.Active = false;

    private void Appear()
    {
        Object.Active = true;
        _sheet.LocalPosition = _from;
        if (_speaker != null)
            _speaker.Play();
    }
}
