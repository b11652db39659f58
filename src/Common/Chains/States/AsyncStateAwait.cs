namespace Velko.Asyncs.Internal;

public sealed class AsyncStateAwait(Action<AsyncStateInfo> awaitFunc) : AsyncState
{
    private readonly AsyncStateInfo _info = new();

    public override void Update()
    {
        awaitFunc(_info);
        isComplete = _info.IsComplete;
    }

    public override void Terminate() => _info.IsTerminated = true;
}
