using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>Shows dialogs and overlays above every scene.</summary>
public interface IDialogsService
{
    /// <summary>Shows the dialog with the component TDialog and waits for its answer.</summary>
    Promise<TDialogResult> ShowDialog<TDialog, TDialogPayload, TDialogResult>(TDialogPayload payload);

    /// <summary>A waiting sign over a dimmed screen, until disposed.</summary>
    IDisposable ShowLoading();

    /// <summary>A dimmed screen that takes all taps, until disposed.</summary>
    IDisposable ShowBlackout();
}
