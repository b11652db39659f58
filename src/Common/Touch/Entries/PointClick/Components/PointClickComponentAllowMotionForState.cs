using CoreUtils.Core.States;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Can, or can't, be clicked in some states of an animator.</summary>
public class PointClickComponentAllowMotionForState : PointClickComponent, IPointClickInject
{
    private MotionEntryPointClick _entry;

    [FromScene] public StateEventsListener animator;
    [FromScene] public string[] stateNames = [];
    [FromScene] public bool allowMotion;

    /// <summary>In all others the other way round; off: they change nothing.</summary>
    [FromScene] public bool inverseForOthers;

    public void Inject(MotionEntryPointClick entry) => _entry = entry;

    public override void Init() => animator.onStateEnter += (_, args) =>
    {
        if (Array.Exists(stateNames, args.stateInfo.Is))
            _entry.motionLocks.Allow(this, allowMotion);
        else if (inverseForOthers)
            _entry.motionLocks.Allow(this, !allowMotion);
    };
}
