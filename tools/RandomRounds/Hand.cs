namespace RandomRounds;

/// <summary>One finger of a small child: it taps and pulls whatever it likes, and never waits to be asked.</summary>
/// <param name="finger">Several hands play at the same time, each with a finger of its own.</param>
/// <param name="choose">Where the finger goes down and where it is lifted, in pixels; none when there is nothing to touch.</param>
internal sealed class Hand(int finger, Func<(Vector2 From, Vector2 To)?> choose)
{
    private const int LongestPause = 40, LongestGlide = 40;

    private IEnumerator<bool>? _moves;

    /// <summary>To be called before each frame.</summary>
    public void Move()
    {
        _moves ??= Touches().GetEnumerator();
        _moves.MoveNext();
    }

    // Each step is a frame.
    private IEnumerable<bool> Touches()
    {
        while (true)
        {
            for (int pause = Random.Shared.Next(LongestPause); pause >= 0; pause--)
                yield return false;
            if (choose() is not var (from, to))
                continue;
            Fingers.Down(finger, from);
            int steps = Random.Shared.Next(1, LongestGlide);
            for (int step = 1; step <= steps; step++)
            {
                yield return true;
                if (from != to)
                    Fingers.Move(finger, Vector2.Lerp(from, to, (float)step / steps));
            }
            yield return true;
            Fingers.Up(finger);
        }
    }
}
