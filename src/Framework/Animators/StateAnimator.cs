namespace Quarn.Core;

/// <summary>Chooses one of several looks by a value, as a rule of an enumeration.</summary>
[Needs(typeof(Animator))]
public abstract class StateAnimator<T, TStateInfo> : Component where TStateInfo : StateAnimatorInfo<T>
{
    [FromScene] private string _stateIndexParam = "StateIndex";
    [FromScene] private TStateInfo[] _stateInfos = [];

    public event StateChangedEvent<T>? stateChanged;

    private Animator Animator => Object.Get<Animator>()!;

    public TStateInfo? FindStateInfo(string stateName) => Array.Find(_stateInfos, info => info.stateName == stateName);

    public TStateInfo? GetStateInfo(T state) => Array.Find(_stateInfos, info => Equals(info.state, state));

    public T? GetState()
    {
        int index = Animator.Get<int>(_stateIndexParam);
        return Array.Find(_stateInfos, info => info.stateIndex == index) is { } found ? found.state : default;
    }

    public void SetState(T state) => SetState(state, immediately: false);

    /// <summary>Without the way there.</summary>
    public void SetStateImmediately(T state) => SetState(state, immediately: true);

    private void SetState(T state, bool immediately)
    {
        var before = GetState();
        if (GetStateInfo(state) is not { } info)
            return;
        Animator.Set(_stateIndexParam, info.stateIndex);
        if (immediately)
            Animator.Play(info.stateName, -1);
        if (!Equals(before, state))
            stateChanged?.Invoke(this, new StateChangedArgs<T>(state));
    }
}

/// <summary>A value, the animator state that shows it and the number that leads there.</summary>
public abstract class StateAnimatorInfo<T>
{
    [FromScene] private T _state = default!;
    [FromScene] private string _stateName = "";
    [FromScene] private int _stateIndex;

    public T state => _state;

    public string stateName => _stateName;

    public int stateIndex => _stateIndex;
}

public delegate void StateChangedEvent<T>(object sender, StateChangedArgs<T> args);

public readonly record struct StateChangedArgs<T>(T state);
