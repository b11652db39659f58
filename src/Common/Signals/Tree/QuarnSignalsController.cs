using QuarnStates.Signals;

namespace QuarnStates;

/// <summary>Where signals enter a tree of states.</summary>
public class QuarnSignalsController : Component
{
    private readonly QuarnSignalQuery _query = new();

    [FromScene] public QuarnStatesController rootController;

    public bool CheckSignal(QuarnSignal signal)
    {
        _query.signal = signal;
        return rootController.CheckSignal(_query);
    }

    public void ReportSignal(QuarnSignal signal)
    {
        _query.signal = signal;
        rootController.ReportSignal(_query);
    }

    protected override void OnCreated() => rootController.Init();
}
