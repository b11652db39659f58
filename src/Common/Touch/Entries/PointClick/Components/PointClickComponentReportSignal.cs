using QuarnStates.Signals;
using Utils.PointersEvents;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Tells the whole scene.</summary>
public class PointClickComponentReportSignal : PointClickReaction, IQuarnSignalsRouterInject
{
    private QuarnSignalsRouter? _signalsRouter;

    [FromScene] public QuarnSignal signal;

    public void Inject(QuarnSignalsRouter router) => _signalsRouter = router;

    protected override void OnClick(PointerEvent e) => _signalsRouter?.ReportSignal(_entry, signal);
}
