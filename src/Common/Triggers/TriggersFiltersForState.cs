using CoreUtils.Core.States;

namespace CoreUtils.Core.Triggers;

/// <summary>Switches filters on while the animator is in one state.</summary>
public class TriggersFiltersForState : Component
{
    [FromScene] public bool active = true;
    [FromScene] public string stateName = "";
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public TriggersFilter[] filters = [];

    public void SetFiltersActive(bool value)
    {
        if (!active || !Enabled)
            return;
        foreach (var filter in filters)
            filter.active = value;
    }

    protected override void OnCreated()
    {
        stateEventsListener.onStateEnter += (_, args) => Switch(args, true);
        stateEventsListener.onStateExit += (_, args) => Switch(args, false);
    }

    private void Switch(StateEventArgs args, bool value)
    {
        if (args.stateInfo.Is(stateName))
            SetFiltersActive(value);
    }
}
