namespace Utils.Motions.Core;

/// <summary>Says what may be touched for now, in a lesson for instance.</summary>
public abstract class MotionEntriesFilterBase : Component
{
    public abstract bool AllowMotion(MotionEntry entry);
}
