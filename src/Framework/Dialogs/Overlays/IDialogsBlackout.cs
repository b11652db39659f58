namespace Quarn.Bootstrap.Dialogs;

/// <summary>A dimmed screen, until disposed.</summary>
public interface IDialogsBlackout : IDisposable
{
    /// <summary>Somebody has tapped beside the dialog.</summary>
    event Action? Click;
}
