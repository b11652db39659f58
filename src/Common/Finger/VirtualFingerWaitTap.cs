using QuarnStates.StateController;
using Velko.Asyncs;

namespace Zuraverov.Tutorials.Finger.States;

/// <summary>On something of the game.</summary>
public sealed class VirtualFingerWaitTap : VirtualFingerTapState
{
    public AsyncChain WaitTap(SceneObject target, int virtualTapsCount) => Tap(target, virtualTapsCount);
}

/// <summary>On a button. Ends with its click.</summary>
public sealed class VirtualFingerWaitTapUI : VirtualFingerTapState
{
    private Button? _button;

    public AsyncChain WaitTap(SceneObject target, Button button, int virtualTapsCount)
    {
        Leave();
        _button = button;
        button.Click += OnClick;
        return Tap(target, virtualTapsCount);
    }

    protected override void Place(SceneObject target) => fingerTransform.Position = target.Position;

    protected override void OnExitState(StateEventArgs e)
    {
        Leave();
        base.OnExitState(e);
    }

    private void OnClick()
    {
        Leave();
        ReportClick();
    }

    private void Leave()
    {
        if (_button != null)
            _button.Click -= OnClick;
        _button = null;
    }
}

/// <summary>On something of the interface. Ends by its count, or by whoever called it.</summary>
public sealed class VirtualFingerWaitTapAction : VirtualFingerTapState
{
    private Action? _onClick;

    public AsyncChain WaitTap(SceneObject target, Action onClick, int virtualTapsCount)
    {
        _onClick = onClick + ReportClick;
        return Tap(target, virtualTapsCount);
    }

    protected override void Place(SceneObject target) => fingerTransform.Position = target.Position;
}
