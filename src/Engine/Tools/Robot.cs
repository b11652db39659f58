namespace Engine;

/// <summary>
/// Plays as a child would: finds things by name, touches them where they are seen, and waits. Its touches enter as window events.
/// A name may be a path: "Panel/Left".
/// </summary>
public static class Robot
{
    private const float TapSeconds = 0.1f, DragSeconds = 0.4f;

    /// <summary>How long it waits for a thing to appear and to be free before it complains.</summary>
    public static float Patience { get; set; } = 10;

    public static void Tap(string name)
    {
        Press(name);
        Wait(TapSeconds);
        Lift();
    }

    /// <summary>Holds a finger on a thing for so long.</summary>
    public static void Hold(string name, float seconds)
    {
        Press(name);
        Wait(seconds);
        Lift();
    }

    public static void Drag(string name, string onto)
    {
        Press(name);
        MoveTo(onto);
        Lift();
    }

    /// <summary>Puts a finger down on a thing. Several fingers may be down at once.</summary>
    public static void Press(string name, int finger = 0)
    {
        Vector2? place = null;
        Until(() => (place = Sight.Free(name)) != null, Patience, () => Sight.Explain(name));
        Fingers.Down(finger, place!.Value);
        Frame();
    }

    /// <summary>Pushes a thing, and what scrolls with it, sideways: -0.5 is half a window to the left.</summary>
    public static void Swipe(string name, float widths)
    {
        Press(name);
        var end = Fingers.Place(0) + new Vector2(widths * Screen.Width, 0);
        Glide(0, () => end);
        Lift();
    }

    /// <summary>Moves a finger over to a thing, as fast as a child does.</summary>
    public static void MoveTo(string name, int finger = 0) => Glide(finger, () =>
    {
        // The thing may move too.
        var it = Sight.Find(name) ?? throw new RobotException(Sight.Explain(name));
        return Sight.Center(it) ?? throw new RobotException($"No camera sees '{name}'");
    });

    public static void Lift(int finger = 0)
    {
        Fingers.Up(finger);
        Frame();
    }

    public static void Wait(float seconds)
    {
        for (double end = Clock.RealNow + seconds - 0.001; Clock.RealNow < end;)
            Frame();
    }

    /// <summary>Waits until something has happened.</summary>
    public static void Until(Func<bool> done, float most = 30) => Until(done, most, () => $"It didn't happen within {most} seconds");

    /// <summary>Plays a list of steps from a file.</summary>
    public static void Play(string file) => RobotList.Play(file);

    /// <summary>Writes what is on the screen into a PNG file.</summary>
    public static void Shoot(string file) => Window.ReadPicture(file);

    private static void Glide(int finger, Func<Vector2> end)
    {
        var from = Fingers.Place(finger);
        int steps = (int)(DragSeconds * Loop.FrameRate);
        for (int i = 1; i <= steps; i++)
        {
            Fingers.Move(finger, Vector2.Lerp(from, end(), Ease.Smooth.At((float)i / steps)));
            Frame();
        }
    }

    private static void Until(Func<bool> done, float most, Func<string> complaint)
    {
        for (double end = Clock.RealNow + most; !done();)
        {
            if (Clock.RealNow > end)
                throw new RobotException(complaint());
            // Answers take real time, which unseen frames would outrun.
            if (WebCall.IsUnderWay)
                Thread.Sleep(TimeSpan.FromSeconds(1f / Loop.FrameRate));
            Frame();
        }
    }

    private static void Frame() => Host.Running.Next();
}
