using Utils.PointersEvents;

namespace Utils.Motions;

/// <summary>Wants to hear the fingers of a scene.</summary>
public abstract class MotionsListener : Component
{
    /// <summary>None: it can't or needn't listen.</summary>
    public abstract IPointerEventsListener? CreateListener();
}
