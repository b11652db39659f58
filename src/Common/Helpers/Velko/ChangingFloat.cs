using Quarn.Core;

namespace Velko;

/// <summary>Wanders up to `valueDelta` away from a value. Its owner calls Update every frame.</summary>
public class ChangingFloat
{
    private readonly TimeLerp deltaTimeLerp = new();

    public float startValue;
    public float valueDelta;

    /// <summary>Seconds of one leg.</summary>
    public RangeFloat timeRange;

    public float value => startValue + deltaTimeLerp.currentValue;

    public void Update()
    {
        if (deltaTimeLerp.isFinished)
            UpdateDelta();
    }

    public void UpdateDelta() => deltaTimeLerp.SetValues(deltaTimeLerp.finishValue, Dice.Float(0, valueDelta), timeRange.Random());
}
