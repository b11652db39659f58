using SkiaSharp;

namespace Engine;

/// <summary>The pixels of many sprites, made on all cores beside the running program.</summary>
internal sealed class Painting
{
    private static readonly List<Painting> s_begun = [];

    private readonly (Sprite Sprite, float Scale, Raster? Raster)[] _missing;
    private readonly Task _work;
    private volatile bool _isStopped;
    private int _finished;

    /// <param name="scales">Pixels a unit for each sprite.</param>
    /// <param name="isSeen">Something moves on the screen meanwhile, and needs cores too.</param>
    /// <param name="after">Goes first.</param>
    public Painting(Dictionary<Sprite, float> scales, bool isSeen, Painting? after = null)
    {
        var cores = new ParallelOptions { MaxDegreeOfParallelism = isSeen ? Math.Max(1, Environment.ProcessorCount / 2) : -1 };
        Sprites = scales.Keys;
        // Without a window nothing is ever shown.
        _missing = Gpu.IsOpen && Drawing.IsSeen ? [.. scales.Where(scale => Pictures.Needs(scale.Key, scale.Value)).Select(scale => (scale.Key, scale.Value, (Raster?)null))] : [];
        _work = _missing.Length == 0 ? Task.CompletedTask : (after?._work ?? Task.CompletedTask).ContinueWith(_ => Paint(cores), TaskScheduler.Default);
        s_begun.RemoveAll(painting => painting.IsReady);
        s_begun.Add(this);
    }

    public IReadOnlyCollection<Sprite> Sprites { get; }

    public bool IsReady => _work.IsCompleted;

    /// <summary>Ends all work that is still under way.</summary>
    public static Task StopAll()
    {
        s_begun.ForEach(painting => painting._isStopped = true);
        return Task.WhenAll(s_begun.Select(painting => painting._work));
    }

    /// <summary>Nobody needs the rest any more.</summary>
    public void Drop()
    {
        _isStopped = true;
        int kept = _finished;
        _work.ContinueWith(_ => Array.ForEach(_missing[kept..], missing => missing.Raster?.Dispose()), TaskScheduler.Default);
    }

    /// <summary>Waits for the rest, if need be, and gives all to the drawing context.</summary>
    public void Finish()
    {
        _work.Wait();
        while (_finished < _missing.Length)
            FinishNext(isEarly: false);
    }

    /// <summary>One picture a frame for the next scene, so that nobody sees the running one halt. False when there is none left.</summary>
    public bool FinishSome()
    {
        if (_finished == _missing.Length)
            return false;
        if (IsReady)
            FinishNext(isEarly: true);
        return true;
    }

    /// <summary>One picture a frame for the present scene, as soon as it needs no waiting.</summary>
    public void FinishLater()
    {
        int scene = Pictures.SceneNumber;
        _work.ContinueWith(_ => Loop.Post(Next), TaskScheduler.Default);

        void Next()
        {
            if (_finished == _missing.Length)
            {
                // With what the last scene has left.
                Task.Run(FreedMemory.GiveAllBack);
                return;
            }
            if (scene != Pictures.SceneNumber)
                Drop();
            if (_isStopped)
                return;
            FinishNext(isEarly: false);
            Loop.Post(Next);
        }
    }

    private void Paint(ParallelOptions cores)
    {
        Parallel.For(0, _missing.Length, cores, i =>
        {
            if (!_isStopped)
                _missing[i].Raster = Pictures.Draw(_missing[i].Sprite, _missing[i].Scale);
        });
        // Things of one height share the rows of a sheet best.
        Array.Sort(_missing, (a, b) => (b.Raster?.Height ?? 0) - (a.Raster?.Height ?? 0));
        // The drawing library keeps blurred shapes for a next time that never comes.
        SKGraphics.PurgeAllCaches();
    }

    private void FinishNext(bool isEarly)
    {
        var (sprite, scale, raster) = _missing[_finished];
        // Some were seen too soon, and made at once.
        if (Pictures.Needs(sprite, scale))
            Pictures.Keep(sprite, raster, isEarly);
        else
            raster?.Dispose();
        _finished++;
    }
}
