namespace Engine;

/// <summary>Mouse and fingers, which are the same thing to a game.</summary>
public static class Pointers
{
    private const int MostFingers = 8;
    private const float UsualThreshold = 20;

    private static readonly List<Touch> s_touches = [];
    private static readonly List<Pointer> s_down = [];
    private static readonly List<Pointer> s_moved = [];
    private static Pointer s_mouse = new(-1, Touch.Mouse);
    private static bool s_isMouseOver;

    /// <summary>Those that press something or nothing, the earliest first.</summary>
    public static IReadOnlyList<Pointer> Down => s_down;

    /// <summary>From where on a press is a drag, in pixels of a window 1080 px high: a child's finger is never quite still.</summary>
    public static float Threshold { get; set; } = UsualThreshold;

    /// <summary>Off: nothing under any pointer. A begun drag goes on.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>Where the child points to, in pixels: with its first finger, else with the mouse over the window.</summary>
    public static Vector2? Place => s_down.Count > 0 ? s_down[0].Position : s_isMouseOver ? s_mouse.Position : null;

    internal static Pointer Mouse => s_mouse;

    /// <summary>Another finger that drags the same thing. Small children take turns with both hands: the next one is there before the last lifts.</summary>
    public static Pointer? NextOn(SceneObject it, Pointer last) => s_down.Find(next => next != last && next.Dragged == it);

    internal static void Add(Touch touch) => s_touches.Add(touch);

    /// <summary>The window is no longer in front: nobody will hear how these touches go on.</summary>
    internal static void CancelAll()
    {
        foreach (var pointer in s_down)
            s_touches.Add(new Touch(TouchKind.Cancel, pointer.Finger, pointer.Position));
        // Those of this frame, which may be a long one, aren't down yet.
        foreach (var touch in s_touches.FindAll(touch => touch.Kind == TouchKind.Down))
            s_touches.Add(touch with { Kind = TouchKind.Cancel });
    }

    /// <summary>What lies at this place, or the nearest thing around it that can, scrolls.</summary>
    internal static void Scroll(Vector2 place, Vector2 notches)
    {
        var pointer = new Pointer(-1, Touch.Mouse) { Position = place };
        pointer.Look();
        pointer.Scroll(notches);
    }

    /// <summary>The mouse is outside the window, or there is none.</summary>
    internal static void LoseMouse()
    {
        s_isMouseOver = false;
        if (!s_mouse.IsPrimary)
            s_mouse.Exit();
    }

    internal static void Dispatch()
    {
        s_mouse.Moved = Vector2.Zero;
        foreach (var pointer in s_down)
            pointer.BeginFrame();
        // Handlers may cancel touches.
        for (int i = 0; i < s_touches.Count; i++)
            Take(s_touches[i]);
        s_touches.Clear();
        for (int i = 0; i < s_moved.Count; i++)
            s_moved[i].Move();
        s_moved.Clear();
        if (s_mouse.IsPrimary || !s_isMouseOver)
            return;
        // Things also move under a mouse that rests.
        s_mouse.Look();
        s_mouse.Hover();
    }

    internal static void Reset()
    {
        s_touches.Clear();
        s_down.Clear();
        s_moved.Clear();
        s_mouse = new Pointer(-1, Touch.Mouse);
        s_isMouseOver = false;
        Threshold = UsualThreshold;
        Enabled = true;
    }

    private static void Take(Touch touch)
    {
        var pointer = touch.Finger == Touch.Mouse ? s_mouse : s_down.Find(it => it.Finger == touch.Finger);
        s_isMouseOver |= pointer == s_mouse;
        if (touch.Kind == TouchKind.Down)
        {
            pointer ??= NewFinger(touch.Finger);
            if (pointer is not { IsPrimary: false })
                return;
            pointer.Position = touch.Position;
            s_down.Add(pointer);
            pointer.Press();
            return;
        }
        if (pointer == null)
            return;
        bool hasMoved = pointer.Position != touch.Position;
        pointer.Position = touch.Position;
        if (hasMoved && !s_moved.Contains(pointer))
            s_moved.Add(pointer);
        if (touch.Kind == TouchKind.Move || !pointer.IsPrimary)
            return;
        // The last way before the release counts too.
        if (s_moved.Remove(pointer))
            pointer.Move();
        if (touch.Kind == TouchKind.Up)
            pointer.Release();
        else
            pointer.Cancel();
        s_down.Remove(pointer);
        if (pointer != s_mouse)
            pointer.Exit();
    }

    private static Pointer? NewFinger(long finger)
    {
        for (int id = 0; id < MostFingers; id++)
            if (!s_down.Exists(it => it.Id == id))
                return new Pointer(id, finger);
        return null;
    }
}
