namespace Velko;

/// <summary>A value on its way from one to another in a given time.</summary>
public class TimeLerp
{
    private readonly TimeSince _timeSince = new();

    public float startValue;
    public float finishValue;

    /// <summary>Seconds.</summary>
    public float timeLength;

    public float timeProgress => timeLength > 0 ? Math.Clamp(_timeSince.value / timeLength, 0, 1) : _timeSince.value > 0 ? 1 : 0;

    public float currentValue => startValue + (finishValue - startValue) * timeProgress;

    public bool isFinished => timeProgress >= 1;

    public void SetValues(float startValue, float finishValue, float timeLength)
    {
        this.startValue = startValue;
        this.finishValue = finishValue;
        this.timeLength = timeLength;
        _timeSince.Fixate();
    }
}
