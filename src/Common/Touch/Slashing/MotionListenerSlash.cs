using Utils.PointersEvents;
using Velko.SoundSystem;

namespace Utils.Motions.Slash;

/// <summary>Each finger draws a trail that cuts what it crosses. It leaves the fingers to others.</summary>
public class MotionListenerSlash : MotionsListener, IPointerEventsListener
{
    private readonly Dictionary<PointerFilter, TrailContainer> _trailContainers = [];

    [Inject(Optional = true)] private ISoundController? _soundController;

    /// <summary>The trail that is copied. Its depth is that of all trails.</summary>
    [FromScene] public Trail slashPathOrigin;

    /// <summary>What hides things from the blade. None: it cuts through everything.</summary>
    [FromScene] public Layer raycastLayers;

    /// <summary>Points for each one of the trail.</summary>
    [FromScene] public int detail = 2;
    [FromScene] public AudioModel? cutSound;

    public override IPointerEventsListener CreateListener()
    {
        foreach (var pointer in PointerFilterHelper.allFilters)
            _trailContainers[pointer] = new TrailContainer(slashPathOrigin, detail, raycastLayers);
        return this;
    }

    public void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        if (_trailContainers.TryGetValue(e.pointer, out var container))
            container.ReportMotion(e);
    }

    public void UpdateItem(float dt, PointerEventsFilter filter)
    {
        bool isCutting = false;
        foreach (var container in _trailContainers.Values)
            isCutting |= container.Update();
        if (isCutting && cutSound != null)
            _soundController?.Play(cutSound);
    }

    /// <summary>The first trail that cuts the ball.</summary>
    public IntersectionResult Intersection(TrailIntersectionArgs args)
    {
        foreach (var container in _trailContainers.Values)
            if (container.Intersection(args) is { intersection: true } result)
                return result;
        return IntersectionResult.empty;
    }
}
