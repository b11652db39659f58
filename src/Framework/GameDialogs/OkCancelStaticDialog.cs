using Quarn.Core;

namespace Quarn.Dialogs;

/// <summary>Asks with the texts of its template.</summary>
public class OkCancelStaticDialog : OkCancelDialogBase<VoidType>;

/// <summary>Two buttons and a cross, each of which may be missing.</summary>
public abstract class OkCancelDialogBase<TArgs> : DialogBehaviour<DialogResult, TArgs>
{
    [FromScene] private Button? _ok;
    [FromScene] private Button? _cancel;
    [FromScene] private Button? _close;

    protected override void OnCreated()
    {
        Answer(_ok, DialogResult.Ok);
        Answer(_cancel, DialogResult.Cancel);
        Answer(_close, DialogResult.None);
    }

    private void Answer(Button? button, DialogResult result)
    {
        if (button != null)
            button.Click += () => Complete(result);
    }
}
