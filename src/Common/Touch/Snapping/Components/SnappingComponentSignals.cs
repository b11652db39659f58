using QuarnStates.Signals;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Tells signals to the scene and to the thing concerned. Those of "apply" come in each step while code holds something here.</summary>
public class SnappingComponentSignals : SnappingReaction, IQuarnSignalsRouterInject
{
    private readonly List<ISignalListener> _listeners = [];
    private QuarnSignalsRouter? _quarnSignalsRouter;

    [FromScene] public QuarnSignal[] enterSignals = [], leaveSignals = [], finishSignals = [], applySignals = [], removeSignals = [];

    public void Inject(QuarnSignalsRouter router) => _quarnSignalsRouter = router;

    protected override void OnEnter(MotionEntryDragDropBase entry) => Report(enterSignals, entry);

    protected override void OnLeave(MotionEntryDragDropBase entry) => Report(leaveSignals, entry);

    protected override void OnFinish(MotionEntryDragDropBase entry) => Report(finishSignals, entry);

    protected override void OnApply(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (!userEvent)
            Report(applySignals, entry);
    }

    protected override void OnRemove(MotionEntryDragDropBase entry, bool userEvent)
    {
        if (!userEvent)
            Report(removeSignals, entry);
    }

    private void Report(QuarnSignal[] signals, MotionEntryDragDropBase entry)
    {
        if (signals.Length == 0)
            return;
        entry.FindDragDropComponents(_listeners);
        foreach (var signal in signals)
        {
            _quarnSignalsRouter?.ReportSignal(this, signal);
            foreach (var listener in _listeners)
                listener.ListenSignal(signal);
        }
    }
}
