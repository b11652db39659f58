using QuarnStates.StateController;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Tutorials.Finger;

/// <summary>Makes each hint a state of the hand and a chain that others can wait for.</summary>
public sealed class VirtualFingerStateController : QuarnStateController
{
    [FromScene] private VirtualFingerWaitTap waitTap;
    [FromScene] private VirtualFingerWaitTapUI waitTapUI;
    [FromScene] private VirtualFingerWaitTapAction waitTapAction;
    [FromScene] private VirtualShowDrag showDrag;
    [FromScene] private VirtualFingerHidden hidden;
    private AsyncChain? _currentStateChain;

    private IEnumerable<VirtualFingerTapState> TapStates => [waitTap, waitTapUI, waitTapAction];

    public void Inject(Camera worldCamera, Frame canvasRect)
    {
        foreach (var state in TapStates)
            state.Inject(worldCamera, canvasRect);
        showDrag.Inject(worldCamera, canvasRect);
    }

    public AsyncState WaitTap(TapArgs args) => Run(waitTap, () => waitTap.WaitTap(args.transform, args.loopCount));

    public AsyncState WaitTapUI(TapUIArgs args) => Run(waitTapUI, () => waitTapUI.WaitTap(args.transform, args.button, args.loopCount));

    public AsyncState WaitTapAction(TapActionArgs args) =>
        Run(waitTapAction, () => waitTapAction.WaitTap(args.transform, args.onClick, args.loopCount));

    public AsyncState ShowDrag(SceneObject start, SceneObject finish) => Run(showDrag, () => showDrag.ShowDrag(start, finish));

    public void Terminate()
    {
        _currentStateChain?.Terminate();
    }

    public void OnVirtualTap()
    {
        foreach (var state in TapStates)
            state.OnVirtualTap();
    }

    private AsyncChain Run(QuarnStateBase state, Func<AsyncState> show)
    {
        SetState(state);
        // Also when whoever waits for the hint is ended.
        return _currentStateChain = Planner.Chain(Object).AddFunc(show).AddAction(SetState, hidden, CommandAttributes.InvokeOnTerminate);
    }
}
