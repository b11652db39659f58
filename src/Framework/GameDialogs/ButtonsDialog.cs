namespace Quarn.Dialogs;

/// <summary>Each button ends the dialog with its own answer.</summary>
public abstract class ButtonsDialog<TButton, TResult, TArgs> : DialogBehaviour<TResult, TArgs> where TButton : DialogButton<TResult>
{
    [FromScene] private TButton[] _buttons = [];

    protected override void OnCreated()
    {
        foreach (var button in _buttons)
            button.click += Complete;
    }
}
