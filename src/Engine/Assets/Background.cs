namespace Engine;

/// <summary>Something that takes time is made on another thread, then taken over in a frame of the main thread.</summary>
internal sealed class Background<TMade, T> : Operation<T>, IUnderWay
{
    private readonly Task<TMade> _making;
    private readonly Func<TMade, T?> _take;

    public Background(Func<TMade> make, Func<TMade, T?> take)
    {
        (_making, _take) = (Task.Run(make), take);
        Rest = Take;
    }

    public Task Making => _making;

    public void Advance(bool waits)
    {
        if (waits || _making.IsCompleted)
            Finish();
    }

    private void Take()
    {
        T? made = default;
        Exception? failure = null;
        try
        {
            made = _take(_making.GetAwaiter().GetResult());
        }
        catch (Exception error)
        {
            Log.Error(failure = error);
        }
        End(made, failure);
        if (IsReleased)
            Release();
    }
}
