namespace Velko.Asyncs.Internal;

public sealed class AsyncStateTimer(float time, bool independent) : AsyncState
{
    private float _time = time;

    public override void Update()
    {
        _time -= independent ? Clock.RealDelta : Clock.Delta;
        isComplete = _time <= 0;
    }

    public override void Terminate() => _time = 0;
}
