using CoreUtils.Core.States;

namespace Utils.Motions.Core;

/// <summary>Touchable again as soon as the animator beside it enters any state but one.</summary>
[Needs(typeof(StateEventsListener))]
public class ActivateMotionEntryForState : Component
{
    [FromScene] public string stateName = "";
    [FromScene] public MotionEntry motionEntry;

    protected override void OnCreated() => Object.Get<StateEventsListener>()!.onStateEnter += (_, args) =>
    {
        if (!args.stateInfo.Is(stateName))
            motionEntry.allowMotion = true;
    };
}
