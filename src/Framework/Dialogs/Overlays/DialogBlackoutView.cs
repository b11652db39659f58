using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core;

namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogBlackoutView : Component
{
    [FromScene] private DialogButton _button;
    [FromScene] private BoolAnimator _boolAnimator;
    [FromScene] private Picture _shade;
    private float _darkness;

    public BoolAnimator Animator => _boolAnimator;

    public DialogButton Button => _button;

    protected override void OnCreated() => _darkness = _shade.Color.A;

    protected override void OnLateFrame()
    {
        // Two covers with nothing between them are as dark as one, also while the lower one comes or goes.
        var below = Object.Index > 0 ? Object.Parent!.Children[Object.Index - 1].Get<DialogBlackoutView>() : null;
        float covered = below == null ? 0 : below._shade.Color.A * below.Object.Opacity;
        _shade.Color = _shade.Color.With(Math.Max(0, 1 - (1 - _darkness) / (1 - covered)));
    }
}
