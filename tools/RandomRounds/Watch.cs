namespace RandomRounds;

/// <summary>Something that may happen, but not for long.</summary>
internal sealed class Watch(string name, float mostSeconds, Func<bool> isSo)
{
    private double _since = -1;

    public int Faults { get; private set; }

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
        Faults++;
        Console.WriteLine($"In {Scenes.Active} {name}");
        _since = double.MaxValue;
    }
}
