using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

public class DialogAnimator : Component, IDialogAnimator
{
    [FromScene] private BoolAnimator _animator;

    public virtual Promise SetValueAsync(bool value) => _animator.SetValueAsync(value);
}
