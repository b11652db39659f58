namespace Quarn.Dialogs;

/// <summary>Dims the scene while any dialog at or below its object is seen.</summary>
public class AutoBlackoutChildDialogs : Component
{
    private readonly Dictionary<object, IDisposable> _locks = [];
    [FromScene] private DialogsBlackout _blackout;
    private List<IDialogVisibleEvent> _visibleEvents = [];

    protected override void OnCreated()
    {
        _visibleEvents = Object.FindAll<IDialogVisibleEvent>();
        foreach (var dialog in _visibleEvents)
            dialog.visibleChanged += OnVisibleChanged;
    }

    protected override void OnDestroyed()
    {
        foreach (var dialog in _visibleEvents)
            dialog.visibleChanged -= OnVisibleChanged;
    }

    private void OnVisibleChanged(object sender, DialogsVisibleEventArgs args)
    {
        if (args.visible)
            _locks[args.syncLock] = _blackout.Show();
        else if (_locks.Remove(args.syncLock, out var held))
            held.Dispose();
    }
}
