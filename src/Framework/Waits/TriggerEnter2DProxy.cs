namespace Quarn.Core.Asyncs;

/// <summary>Waits until an area touches that of its object.</summary>
public sealed class TriggerEnter2DProxy : Component, IContacts
{
    private PromiseCompletionSource? _promiseCompletionSource;

    /// <summary>An earlier wait is dropped.</summary>
    public Promise WaitTriggerAsync()
    {
        _promiseCompletionSource = new PromiseCompletionSource();
        return _promiseCompletionSource.promise;
    }

    public void OnContact(in Contact contact) => PromiseCompletionSource.SafeCompleteAndNull(ref _promiseCompletionSource);
}
