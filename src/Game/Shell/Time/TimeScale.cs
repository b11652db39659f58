using Quarn.Core;

namespace Metagame.TimeControl;

public sealed class TimeScale : ITimeScale
{
    private const float Eps = 0.001f;

    private RangeFloat _scaleRange = new(1, 1);
    private float _level;
    private float _levelVelocity;

    public event Action<TimeScale>? Disposed;

    public float Scale { get; private set; } = 1;

    public void SetScale(float scale, float duration)
    {
        bool isImmediate = duration < Eps;
        if (isImmediate)
            Scale = scale;
        _scaleRange = new RangeFloat(Scale, scale);
        _level = 0;
        _levelVelocity = isImmediate ? 0 : 1 / duration;
    }

    public void Update(float seconds)
    {
        _level = Math.Clamp(_level + (_levelVelocity * seconds), 0, 1);
        Scale = _scaleRange.Lerp(_level);
    }

    public void Dispose() => Disposed?.Invoke(this);
}
