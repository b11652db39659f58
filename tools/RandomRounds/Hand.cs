namespace RandomRounds;

/// <param name="From">Where the finger goes down, in pixels.</param>
/// <param name="To">Where it is lifted. Asked again and again: what it wants may fly.</param>
/// <param name="Line">A line to follow, by the share of the way; without one the finger goes about straight.</param>
internal readonly record struct Touch(Vector2 From, Func<Vector2> To, Func<float, Vector2>? Line = null)
{
    public static Touch Tap(Vector2 place) => new(place, () => place);

    public static Touch Drag(Vector2 from, Vector2 to) => new(from, () => to);
}

/// <summary>One finger of a small child: it taps and pulls whatever it likes, and never waits to be asked.</summary>
/// <param name="finger">Several hands play at the same time, each with a finger of its own, or with the mouse.</param>
/// <param name="choose">None when there is nothing to touch.</param>
/// <param name="longestPause">Frames between two touches.</param>
internal sealed class Hand(int finger, Func<Touch?> choose, int longestPause = 40)
{
    private const int LongestGlide = 40;

    private IEnumerator<bool>? _moves;

    /// <summary>Half of the children have a mouse.</summary>
    public static int FingerOrMouse() => Random.Shared.Next(2) == 0 ? 0 : Fingers.Mouse;

    /// <summary>To be called before each frame.</summary>
    public void Move()
    {
        _moves ??= Touches().GetEnumerator();
        _moves.MoveNext();
    }

    // Each step is a frame.
    private IEnumerable<bool> Touches()
    {
        Vector2 last = default;
        while (true)
        {
            for (int pause = Random.Shared.Next(longestPause); pause >= 0; pause--)
                yield return false;
            if (choose() is not { } touch)
                continue;
            if (finger == Fingers.Mouse)
            {
                // It comes over whatever lies on its way.
                int approach = Random.Shared.Next(1, LongestGlide);
                for (int step = 1; step <= approach; step++)
                {
                    Fingers.Move(finger, Vector2.Lerp(last, touch.From, (float)step / approach));
                    yield return true;
                }
                last = touch.From;
                if (Random.Shared.Next(10) == 0)
                {
                    // Out of the window.
                    Fingers.Cancel(finger);
                    continue;
                }
            }
            Fingers.Down(finger, touch.From);
            int steps = Random.Shared.Next(1, LongestGlide);
            // Half of the ways are bows: so wheels are turned.
            float bow = Random.Shared.Next(2) == 0 ? 0 : Random.Shared.NextSingle() - 0.5f;
            for (int step = 1; step <= steps; step++)
            {
                yield return true;
                float share = (float)step / steps;
                if (touch.Line != null)
                {
                    Fingers.Move(finger, touch.Line(share));
                    continue;
                }
                var way = touch.To() - touch.From;
                if (way == Vector2.Zero)
                    continue;
                Fingers.Move(finger, touch.From + way * share + new Vector2(-way.Y, way.X) * (bow * MathF.Sin(MathF.PI * share)));
            }
            yield return true;
            last = Fingers.Place(finger);
            Fingers.Up(finger);
        }
    }
}
