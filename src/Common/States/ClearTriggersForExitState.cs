namespace CoreUtils.Core.States;

/// <summary>Forgets triggers when one state is left.</summary>
public class ClearTriggersForExitState : ClearTriggersForState
{
    protected override void Subscribe(StateEventsListener listener) => listener.onStateExit += ClearTriggers;
}
