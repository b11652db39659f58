using Quarn.Core;

namespace Quarn.Bootstrap.Dialogs;

public sealed class DialogLoadingView : Component
{
    [FromScene] private BoolAnimator _boolAnimator;

    public BoolAnimator Animator => _boolAnimator;
}
