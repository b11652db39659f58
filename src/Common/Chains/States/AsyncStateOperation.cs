namespace Velko.Asyncs.Internal;

/// <summary>The operation goes on when the chain ends.</summary>
public sealed class AsyncStateOperation(Func<Operation> awaitFunc) : AsyncState
{
    private Operation? _asyncOperation;

    public override void Start() => _asyncOperation = awaitFunc();

    public override void Update() => isComplete = _asyncOperation!.IsDone;

    public override void Terminate() { }
}
