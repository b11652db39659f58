using CoreUtils.Core;
using QuarnStates.Conditions;

namespace QuarnStates.Signals;

/// <summary>Does something at some signals, if a condition holds.</summary>
public class QuarnSignalsListener : Component, IQuarnSignalsRouterInject, IQuarnSignalsInit
{
    private readonly HashSet<QuarnSignal> _signals = [];
    private QuarnSignalsRouter _signalsRouter;

    [FromScene] public QuarnSignal[] signals = [];
    [FromScene] public QuarnCondition? condition;
    [FromScene] public ApplyAction? applyAction;

    public event QuarnSignalEvent? onSignal;

    public virtual void Inject(QuarnSignalsRouter router) => _signalsRouter = router;

    public virtual void InitSignals()
    {
        _signalsRouter.onSignal += Filter;
        _signals.UnionWith(signals);
    }

    protected virtual void OnSignal(object sender, QuarnSignalEventArgs e) { }

    private void Filter(object sender, QuarnSignalEventArgs e)
    {
        if (!_signals.Contains(e.signal) || condition != null && !condition.Check())
            return;
        if (applyAction != null)
            applyAction.Apply();
        onSignal?.Invoke(sender, e);
        OnSignal(sender, e);
    }
}
