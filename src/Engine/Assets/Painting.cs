namespace Engine;

/// <summary>The pixels of many sprites, made on all cores beside the running program.</summary>
internal sealed class Painting
{
    private readonly List<KeyValuePair<Sprite, float>> _missing;
    private readonly Raster?[] _rasters;
    private readonly Task _work;
    private int _finished;

    /// <param name="scales">Pixels a unit for each sprite.</param>
    /// <param name="isSeen">Something moves on the screen meanwhile, and needs cores too.</param>
    public Painting(Dictionary<Sprite, float> scales, bool isSeen)
    {
        var cores = new ParallelOptions { MaxDegreeOfParallelism = isSeen ? Math.Max(1, Environment.ProcessorCount / 2) : -1 };
        Sprites = scales.Keys;
        // Without a window nothing is ever shown.
        _missing = Gpu.IsOpen && Drawing.IsSeen ? [.. scales.Where(scale => Pictures.Needs(scale.Key, scale.Value))] : [];
        _rasters = new Raster?[_missing.Count];
        _work = _missing.Count == 0 ? Task.CompletedTask : Task.Run(() => Parallel.For(0, _missing.Count, cores, i => _rasters[i] = Pictures.Draw(_missing[i].Key, _missing[i].Value)));
    }

    public IReadOnlyCollection<Sprite> Sprites { get; }

    public bool IsReady => _work.IsCompleted;

    /// <summary>Waits for the rest, if need be, and gives all to the drawing context.</summary>
    public void Finish()
    {
        _work.Wait();
        while (_finished < _rasters.Length)
            FinishNext();
    }

    /// <summary>One picture a frame, so that nobody sees the running scene halt.</summary>
    public void FinishSome()
    {
        if (IsReady && _finished < _rasters.Length)
            FinishNext();
    }

    /// <summary>The same as soon as it needs no waiting.</summary>
    public void FinishLater() => _work.ContinueWith(_ => Loop.Post(Finish), TaskScheduler.Default);

    private void FinishNext()
    {
        Pictures.Keep(_missing[_finished].Key, _rasters[_finished]);
        _finished++;
    }
}
