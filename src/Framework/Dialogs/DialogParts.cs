using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

// What a dialog's root object may carry. The container finds these parts and calls them in this order.

/// <summary>Fills the dialog.</summary>
public interface IDialogEntered<TDialogPayload>
{
    void Entered(TDialogPayload payload);
}

/// <summary>Awaited before the dialog is shown.</summary>
public interface IDialogLoad
{
    Promise Load();
}

/// <summary>Shows and hides the dialog. Every dialog has one.</summary>
public interface IDialogAnimator
{
    Promise SetValueAsync(bool value);
}

public interface IDialogShown
{
    void Shown();
}

/// <summary>The dialog's answer; the first one counts. Every dialog has one.</summary>
public interface IDialogResult<TDialogResult>
{
    Promise<TDialogResult> WaitResult();

    /// <summary>Asks the dialog to end with the answer it has for this.</summary>
    void Cancel();
}

public interface IDialogHide
{
    void Hide();
}

/// <summary>Awaited beside the animation that hides the dialog.</summary>
public interface IDialogHideAsync
{
    Promise HideAsync();
}
