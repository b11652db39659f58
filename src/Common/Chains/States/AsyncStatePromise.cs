using Quarn.Core.Asyncs;

namespace Velko.Asyncs.Internal;

/// <summary>Ending the chain ends the flow too.</summary>
public sealed class AsyncStatePromise(Func<Promise> start) : AsyncState
{
    private readonly PromiseCancellationToken _token = new();
    private Promise? _promise;

    public override void Start() => _promise = Promise.Start(start, _token);

    public override void Update()
    {
        isComplete = _promise!.IsCompleted;
        // An error of the flow is one of its chain.
        if (isComplete)
            _promise.GetResult();
    }

    public override void Terminate() => _token.Cancel();
}
