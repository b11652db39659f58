namespace Velko.Asyncs.Internal;

public sealed class AsyncStateFrames(int frames) : AsyncState
{
    private int _frames = frames;

    public override void Update() => isComplete = --_frames < 1;

    public override void Terminate() => _frames = 0;
}
