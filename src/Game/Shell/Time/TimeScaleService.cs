namespace Metagame.TimeControl;

/// <summary>Owns the speed of game time: the product of all wishes, so that no caller can undo another's.</summary>
public sealed class TimeScaleService : Component
{
    private readonly HashSet<TimeScale> _timeScales = [];

    public ITimeScale CreateTimeScale()
    {
        var timeScale = new TimeScale();
        timeScale.Disposed += it => _timeScales.Remove(it);
        _timeScales.Add(timeScale);
        return timeScale;
    }

    protected override void OnFrame()
    {
        float product = 1;
        foreach (var timeScale in _timeScales)
        {
            timeScale.Update(Clock.RealDelta);
            product *= timeScale.Scale;
        }
        Clock.Scale = product;
    }
}
