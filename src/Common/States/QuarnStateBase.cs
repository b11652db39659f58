namespace QuarnStates.StateController;

public delegate void StateEvent(QuarnStateBase sender, StateEventArgs e);

public sealed class StateEventArgs
{
    /// <summary>In seconds.</summary>
    public float deltaTime;
}

/// <summary>What something does until its controller names another state.</summary>
public abstract class QuarnStateBase : Component
{
    private readonly StateEventArgs _stateEventArgs = new();

    public event StateEvent? onEnter;
    public event StateEvent? onUpdate;
    public event StateEvent? onExit;

    public void EnterState(float deltaTime)
    {
        _stateEventArgs.deltaTime = deltaTime;
        OnEnterState(_stateEventArgs);
        onEnter?.Invoke(this, _stateEventArgs);
    }

    public void UpdateState(float deltaTime)
    {
        _stateEventArgs.deltaTime = deltaTime;
        OnUpdateState(_stateEventArgs);
        onUpdate?.Invoke(this, _stateEventArgs);
    }

    public void ExitState(float deltaTime)
    {
        _stateEventArgs.deltaTime = deltaTime;
        OnExitState(_stateEventArgs);
        onExit?.Invoke(this, _stateEventArgs);
    }

    protected virtual void OnEnterState(StateEventArgs e)
    {
    }

    protected virtual void OnUpdateState(StateEventArgs e)
    {
    }

    protected virtual void OnExitState(StateEventArgs e)
    {
    }
}
