/*
 * Shows a block of figures over the picture, renewed about every half second of real time. Switch
 * makes the object that carries it, or destroys it and clears s_shown. OnCreated sets up camera
 * and text, then OnLateFrame adds up the frames and writes their averages when a span is over.
 * Begin opens the next span.
 */
namespace Engine;

/// <summary>For developers: F1 shows objects and frame times, F5 reads scene, pictures and sounds again.</summary>
public class Overlay : Component
{
    private const float RefreshSeconds = 0.5f;
    // Far from everything, so that only its own camera sees it.
    private static readonly Vector3 s_place = new(0, 100_000, 0);
    private static Overlay? s_shown;

    private Camera _camera;
    private Text _text;
    private double _since;
    private float _work, _longest;
    private long _bytes;
    private int _frames;

    internal static void Switch()
    {
        if (s_shown != null)
        {
            s_shown.Object.Destroy();
            s_shown = null;
            return;
        }
        var it = new SceneObject("Overlay");
        it.Survive();
        s_shown = it.Add<Overlay>();
    }

    /// <summary>The scene begins anew with what its files say now.</summary>
    internal static void Reload()
    {
        Scenes.Reread();
        Scenes.Load(Scenes.Active);
    }

    protected override void OnCreated()
    {
        // The camera stands 10 units before s_place and the sheet 10 units ahead of its parent, so
        // the text lands on s_place itself.
        Object.Position = s_place - Vector3.UnitZ * 10;
        _camera = Object.Add<Camera>();
        _camera.Order = int.MaxValue;
        var sheet = new SceneObject("Text", Object) { LocalPosition = Vector3.UnitZ * 10 };
        _text = sheet.Add<Text>();
        (_text.Size, _text.Weight, _text.Align, _text.Edge) = (26, 800, new Vector2(0, 1), Color.White);
        Begin();
    }

    protected override void OnLateFrame()
    {
        _work += Host.Running.WorkSeconds;
        _longest = MathF.Max(_longest, Host.Running.WorkSeconds);
        // Counted before the divisions below, so they never divide by zero.
        _frames++;
        double seconds = Clock.RealNow - _since;
        if (seconds < RefreshSeconds)
            return;
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - _bytes) / _frames;
        var under = Pointers.Mouse.Hit;
        // 30 frames in 0.5 seconds with 0.12 seconds of work read as 60 frames a second and 4.0
        // ms.
        _text.Value = $"""
            {_frames / seconds:0} frames a second, work {_work / _frames * 1000:0.0} ms, longest {_longest * 1000:0.0} ms
            {Gpu.Calls} drawing calls, {bytes} bytes a frame
            {Scenes.Active}: {Count()} objects, time x {Clock.Scale:0.##}
            {(under.Object == null ? "" : $"{under.Object.Path} at {under.Point.X:0.00}, {under.Point.Y:0.00}")}
            """;
        var halfSize = new Vector2(_camera.HalfHeight * _camera.Aspect, _camera.HalfHeight);
        // Half sizes of 8 and 5 give a box of 15.4 by 9.4. Worked out at each refresh, so it
        // follows a change of the window's shape.
        _text.Box = 2 * halfSize - new Vector2(0.6f);
        Begin();
    }

    private static int Count() => Tree.Scenes.Sum(scene => Tree.Roots(scene).Sum(Count));

    private static int Count(SceneObject it) => 1 + it.Children.Sum(Count);

    private void Begin()
    {
        (_since, _frames, _work, _longest) = (Clock.RealNow, 0, 0, 0);
        // Begin runs after the text is built, so that text's bytes aren't charged to the next
        // span. Only this thread's allocations count.
        _bytes = GC.GetAllocatedBytesForCurrentThread();
    }
}
