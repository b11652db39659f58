using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core;

namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogBlackoutView : Component
{
    [FromScene] private DialogButton _button;
    [FromScene] private BoolAnimator _boolAnimator;
    [FromScene] private Picture _shade;

    public BoolAnimator Animator => _boolAnimator;

    public DialogButton Button => _button;

    protected override void OnCreated()
    {
        // Two covers with nothing between them would be twice as dark.
        if (Object.Index > 0 && Object.Parent!.Children[Object.Index - 1].Get<DialogBlackoutView>() != null)
            _shade.Color = _shade.Color.With(0);
    }
}
