using Utils.PointersEvents;

namespace Utils.Motions.Core.PointClick.Components;

/// <summary>Does one thing at each click.</summary>
public abstract class PointClickReaction : PointClickComponent, IPointClickInject
{
    protected MotionEntryPointClick _entry { get; private set; }

    public virtual void Inject(MotionEntryPointClick entry)
    {
        _entry = entry;
        entry.onClick += (_, args) => OnClick(args.pointerEvent);
    }

    protected abstract void OnClick(PointerEvent e);
}
