namespace CoreUtils.Core.States;

public delegate void StateEvent(Animator sender, StateEventArgs args);

public readonly record struct StateEventArgs(AnimatorState stateInfo, int layerIndex);
