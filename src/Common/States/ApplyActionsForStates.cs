namespace CoreUtils.Core.States;

/// <summary>Runs actions when a state is entered. All of its names must fit that one state, as the short one and the full path do.</summary>
public class ApplyActionsForStates : Component
{
    [FromScene] public string[] stateNames = [];
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public ApplyAction[] actions = [];

    protected override void OnCreated() => stateEventsListener.onStateEnter += (_, args) =>
    {
        if (!stateNames.All(args.stateInfo.Is))
            return;
        foreach (var action in actions)
            action.Apply();
    };
}
