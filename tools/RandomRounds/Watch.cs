namespace RandomRounds;

/// <summary>Something that may happen, but not for long.</summary>
internal sealed class Watch(string name, float mostSeconds, Func<bool> isSo)
{
    private double _since = -1;

    /// <summary>To be called after each frame.</summary>
    public void Look()
    {
        if (!isSo())
        {
            _since = -1;
            return;
        }
        if (_since < 0)
            _since = Clock.RealNow;
        if (Clock.RealNow - _since < mostSeconds)
            return;
        // Black, unless all is drawn.
        string picture = Path.Combine(Folders.Saves, $"{DateTime.Now.Ticks}.stuck.png");
        Robot.Shoot(picture);
        Console.WriteLine($"{Village.Fault}{Scenes.Active}: {name}, {picture}");
        _since = double.MaxValue;
    }
}
