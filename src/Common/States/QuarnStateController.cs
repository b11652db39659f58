namespace QuarnStates.StateController;

public delegate void StateControllerEvent(QuarnStateController sender, StateControllerEventArgs e);

public sealed class StateControllerEventArgs
{
    public QuarnStateBase? state;

    /// <summary>In seconds.</summary>
    public float deltaTime;
}

/// <summary>Holds one state. Another that is asked for begins with the next update.</summary>
public class QuarnStateController : Component
{
    private readonly StateControllerEventArgs _eventArgs = new();
    private QuarnStateBase? _state, _nextState;

    public event StateControllerEvent? onStateEnter;
    public event StateControllerEvent? onStateExit;
    public event StateControllerEvent? onStateUpdate;

    public void SetState(QuarnStateBase? state) => _nextState = state;

    public void UpdateController(float deltaTime)
    {
        if (_nextState != _state)
        {
            if (_state != null)
                _state.ExitState(deltaTime);
            Report(onStateExit, deltaTime);
            _state = _nextState;
            if (_state != null)
                _state.EnterState(deltaTime);
            Report(onStateEnter, deltaTime);
        }
        if (_state != null)
            _state.UpdateState(deltaTime);
        Report(onStateUpdate, deltaTime);
    }

    private void Report(StateControllerEvent? listeners, float deltaTime)
    {
        _eventArgs.state = _state;
        _eventArgs.deltaTime = deltaTime;
        listeners?.Invoke(this, _eventArgs);
    }
}
