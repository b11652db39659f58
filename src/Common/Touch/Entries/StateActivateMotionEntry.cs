using CoreUtils.Core.States;

namespace Utils.Motions.Core;

/// <summary>Touchable again as soon as the animator beside it enters this state.</summary>
[Needs(typeof(StateEventsListener))]
public class StateActivateMotionEntry : Component
{
    [FromScene] public string stateName = "";

    protected override void OnCreated() => Object.Get<StateEventsListener>()!.onStateEnter += (_, args) =>
    {
        if (args.stateInfo.Is(stateName) && Object.Get<MotionEntry>() is { } entry)
            entry.allowMotion = true;
    };
}
