namespace Quarn.Core.Asyncs;

/// <summary>Looks at the animators of its object for everybody who waits for them, and sleeps while nobody does.</summary>
public sealed class QuarnAsyncAnimatorProxy : Component
{
    private readonly List<AnimatorPromiseSource> _promiseSources = [], _completePromises = [];

    public Promise AddPromise(AnimatorPromiseSource promiseSource)
    {
        _promiseSources.Add(promiseSource);
        Enabled = true;
        return promiseSource.promise;
    }

    protected override void OnLateFrame()
    {
        // Whoever goes on may wait again: that counts from the next frame on.
        _completePromises.Clear();
        for (int i = _promiseSources.Count - 1; i >= 0; i--)
        {
            var source = _promiseSources[i];
            bool isOver = source.IsOver;
            if (!isOver && !source.IsComplete())
                continue;
            _promiseSources.RemoveAt(i);
            if (!isOver)
                _completePromises.Add(source);
        }
        foreach (var source in _completePromises)
            source.promise.SetResult();
        if (_promiseSources.Count == 0)
            Enabled = false;
    }
}
