namespace Velko.Asyncs.Internal;

public sealed class AsyncStateEmpty : AsyncState
{
    public override void Update() => isComplete = true;

    public override void Terminate() { }
}
