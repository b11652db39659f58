namespace Velko.Asyncs.Internal;

public sealed class AsyncStateNever : AsyncState
{
    public override void Update() { }

    public override void Terminate() { }
}
