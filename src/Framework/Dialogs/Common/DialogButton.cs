namespace Quarn.Bootstrap.Dialogs.Common;

/// <summary>Whatever a dialog takes clicks from.</summary>
public abstract class DialogButton : Component
{
    public event Action? Click;

    protected void InvokeClick() => Click?.Invoke();
}
