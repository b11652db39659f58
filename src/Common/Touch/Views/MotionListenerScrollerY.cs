using Utils.Movers;
using Utils.Movers.Core.CameraMove;
using Utils.PointersEvents;
using Velko.Asyncs;

namespace Utils.Motions;

/// <summary>A swipe takes the camera up or down by one page.</summary>
public class MotionListenerScrollerY : MotionsListener
{
    private Scroller? _scroller;

    /// <summary>None: the main camera.</summary>
    [FromScene] public SceneObject? mainCameraTransform;

    /// <summary>The camera's height at the uppermost page.</summary>
    [FromScene] public float baseY = 4.903f;
    [FromScene] public float handleDistance = 0.1f, scale = 4, inertiaK = 8, scrollDistance = 0.5f, safeK = 0.5f;
    [FromScene] public bool moveOnHandle;
    [FromScene] public float safeZone = 0.5f, pageHeight = 3.2f;
    [FromScene] public int pagesCount = 3;

    /// <summary>From CreateListener on.</summary>
    public Scroller internalScroller => _scroller ?? throw new InvalidOperationException($"{Object.Name} does not listen yet");

    public ScrollerConfig config => internalScroller.config;

    public override IPointerEventsListener? CreateListener()
    {
        if ((mainCameraTransform ?? Camera.Main?.Object) is not { } camera)
        {
            Log.Error(Object.Name + ": unable to locate main camera", this);
            return null;
        }
        float lowest = baseY - pageHeight * (pagesCount - 1);
        return _scroller = new Scroller(new MoverClientTransformY(camera))
        {
            config = new ScrollerConfig
            {
                pages = [.. Enumerable.Range(0, pagesCount).Select(i => lowest + i * pageHeight)],
                safeMin = lowest, safeMax = baseY, min = lowest - safeZone, max = baseY + safeZone,
                handleDistance = handleDistance, scale = scale, inertiaK = inertiaK, scrollDistance = scrollDistance,
                pageHeight = pageHeight, safeZone = safeZone, safeK = safeK, moveOnHandle = moveOnHandle,
            },
        };
    }

    public void SetListen(bool value) => internalScroller.enabled = value;

    public int FindPage(float y) => internalScroller.FindPage(y);

    public int FindPageHeightNormalized(float y) => internalScroller.FindPageHeightNormalized(y);

    public void InitPageAndReportIt() => internalScroller.InitPageAndReportIt();

    public void SetPage(int page, bool animate) => internalScroller.SetPage(page, animate);

    public AsyncState MoveToPage(int page, float duration) => internalScroller.MoveToPage(page, duration);
}
