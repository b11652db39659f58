namespace Quarn.Controls.Layout;

/// <summary>How fast the finger went of late, and how the content glides on after it.</summary>
internal sealed class LayoutScrollVelocityInfo
{
    private readonly List<(float Timer, Vector3 Velocity)> _history = [];
    private Vector3? _prevFrameAlign;
    private Vector3 _historyVelocity;
    private float _dumpingLevel;

    /// <summary>Seconds that count.</summary>
    public float Timer { get; set; }

    /// <summary>Seconds until the content stands.</summary>
    public float Damping { get; set; }

    /// <summary>Reference pixels a second.</summary>
    public Vector3 Velocity { get; private set; }

    public void Clear()
    {
        _history.Clear();
        _prevFrameAlign = null;
    }

    public void UpdateDrag(Vector3 align, float deltaTime)
    {
        _dumpingLevel = 1;
        if (_prevFrameAlign is { } before && deltaTime > 0)
        {
            for (int i = _history.Count - 1; i >= 0; i--)
            {
                _history[i] = (_history[i].Timer - deltaTime, _history[i].Velocity);
                if (_history[i].Timer < 0)
                    _history.RemoveAt(i);
            }
            _history.Add((Timer, (align - before) / deltaTime));
        }
        _prevFrameAlign = align;
    }

    public void Release()
    {
        var sum = Vector3.Zero;
        foreach (var (_, velocity) in _history)
            sum += velocity;
        Velocity = _historyVelocity = _history.Count == 0 ? Vector3.Zero : sum / _history.Count;
    }

    public void Stop() => Velocity = _historyVelocity = Vector3.Zero;

    public void StopX() => _historyVelocity.X = 0;

    public void StopY() => _historyVelocity.Y = 0;

    public void Fade(float deltaTime)
    {
        _dumpingLevel = MathF.Max(_dumpingLevel - deltaTime / Damping, 0);
        Velocity = _historyVelocity * _dumpingLevel;
    }
}
