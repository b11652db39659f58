using QuarnStates.Signals;

namespace QuarnStates;

public delegate void QuarnStateControllerEvent(QuarnStatesController sender, QuarnStateControllerEventArgs e);

/// <summary>Filled anew for each event.</summary>
public class QuarnStateControllerEventArgs
{
    public QuarnStateNode? state;
}

public class QuarnSignalQuery
{
    public QuarnSignal signal = null!;
}

/// <summary>Knows which of the states right below its object is the current one.</summary>
public class QuarnStatesController : Component
{
    private readonly List<QuarnStateNode> _childStates = [];
    private readonly QuarnStateControllerEventArgs _stateNodeEventArgs = new();
    private QuarnStateNode? _currentState;

    public event QuarnStateControllerEvent? onEnterCurrentState;

    public event QuarnStateControllerEvent? onExitCurrentState;

    public void Init()
    {
        _childStates.Clear();
        foreach (var child in Object.Children)
            if (child.Get<QuarnStateNode>() is { } node)
                _childStates.Add(node);
        foreach (var node in _childStates)
            node.Init();
    }

    /// <summary>Whether the signal would choose a state here or below.</summary>
    public bool CheckSignal(QuarnSignalQuery query) =>
        _childStates.Exists(node => node.CheckSignal(query.signal)) || _currentState != null && _currentState.childsStatesController.CheckSignal(query);

    public void ReportSignal(QuarnSignalQuery query)
    {
        if (_childStates.Find(node => node.CheckSignal(query.signal)) is { } chosen)
            SetState(chosen);
        if (_currentState != null)
            _currentState.childsStatesController.ReportSignal(query);
    }

    // What lies deepest ends first. Below a new state nothing is chosen yet.
    private void SetState(QuarnStateNode? node)
    {
        if (node == _currentState)
            return;
        if (_currentState != null)
        {
            _currentState.childsStatesController.SetState(null);
            _currentState.OnExitState();
        }
        Raise(onExitCurrentState);
        _currentState = node;
        Raise(onEnterCurrentState);
        if (node != null)
            node.OnEnterState();
    }

    private void Raise(QuarnStateControllerEvent? kind)
    {
        _stateNodeEventArgs.state = _currentState;
        kind?.Invoke(this, _stateNodeEventArgs);
    }
}
