namespace Quarn.Core.Asyncs;

/// <summary>Waits until somebody, a scene's animator for instance, switches this component on.</summary>
public sealed class PromiseCompleteTrigger : Component
{
    private PromiseCompletionSource? _completionSource;

    /// <summary>Switches it off. An earlier wait is dropped.</summary>
    public Promise Wait()
    {
        Enabled = false;
        _completionSource = new PromiseCompletionSource();
        return _completionSource.promise;
    }

    protected override void OnEnabled() => PromiseCompletionSource.SafeCompleteAndNull(ref _completionSource);
}
