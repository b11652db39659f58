namespace Velko;

/// <summary>Seconds of game time since a moment in this scene; 0 when none was fixed.</summary>
public class TimeSince
{
    private float? _startValue;

    public TimeSince() => Fixate();

    public float value => Clock.SceneNow - _startValue ?? 0;

    public void Fixate() => _startValue = Clock.SceneNow;

    public void Clear() => _startValue = null;
}
