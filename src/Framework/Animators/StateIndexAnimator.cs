namespace Quarn.Core;

/// <summary>Chooses one of several looks by its number.</summary>
[Needs(typeof(Animator))]
public class StateIndexAnimator : Component
{
    [FromScene] private string _stateIndexParam = "StateIndex";

    public event StateIndexChangedEvent? stateIndexChanged;

    private Animator Animator => Object.Get<Animator>()!;

    public int GetStateIndex() => Animator.Get<int>(_stateIndexParam);

    public void SetStateIndex(int stateIndex)
    {
        bool changes = GetStateIndex() != stateIndex;
        Animator.Set(_stateIndexParam, stateIndex);
        if (changes)
            stateIndexChanged?.Invoke(this, new StateIndexChangedArgs(stateIndex));
    }

    /// <summary>Without the way there.</summary>
    public void SetStateImmediately(int stateIndex, string stateName)
    {
        bool changes = GetStateIndex() != stateIndex;
        Animator.Set(_stateIndexParam, stateIndex);
        Animator.Play(stateName, -1);
        if (changes)
            stateIndexChanged?.Invoke(this, new StateIndexChangedArgs(stateIndex));
    }
}

public delegate void StateIndexChangedEvent(StateIndexAnimator sender, StateIndexChangedArgs args);

public readonly record struct StateIndexChangedArgs(int stateIndex);
