namespace Velko;

/// <summary>Seconds of the scene's time since a moment.</summary>
public class TimeSince
{
    private float? _startValue;

    public TimeSince() => Fixate();

    /// <summary>0 when no moment is set.</summary>
    public float value => Clock.SceneNow - _startValue ?? 0;

    public void Fixate() => _startValue = Clock.SceneNow;

    public void Clear() => _startValue = null;
}
