namespace Quarn.Dialogs;

public interface IDialogVisibleEvent
{
    event DialogsVisibleEvent? visibleChanged;
}

public delegate void DialogsVisibleEvent(object sender, DialogsVisibleEventArgs args);

/// <summary>The two events of one show carry the same `syncLock`.</summary>
public readonly record struct DialogsVisibleEventArgs(object syncLock, bool visible);
