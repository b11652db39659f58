using QuarnStates.StateController;
using Utils.Motions.Core;
using Utils.Motions.Core.PointClick;
using Velko.Asyncs;

namespace Zuraverov.Tutorials.Finger.States;

/// <summary>On something of the game. Ends with a click on any of the entries, if there are some.</summary>
public sealed class VirtualFingerWaitTap : VirtualFingerTapState
{
    private List<MotionEntryPointClick> _entries = [];

    public AsyncChain WaitTap(SceneObject target, List<MotionEntryPointClick> entries, int virtualTapsCount)
    {
        Leave();
        _entries = [.. entries];
        foreach (var entry in _entries)
            entry.onClick += OnClick;
        return Tap(target, virtualTapsCount);
    }

    protected override void OnExitState(StateEventArgs e)
    {
        Leave();
        base.OnExitState(e);
    }

    private void OnClick(MotionEntry sender, MotionEntryEventArgs args)
    {
        Leave();
        ReportClick();
    }

    private void Leave()
    {
        foreach (var entry in _entries)
            if (entry != null)
                entry.onClick -= OnClick;
        _entries = [];
    }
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
}
