namespace Engine;

/// <summary>What an animator adds to an object's own place.</summary>
internal sealed class Sway(SceneObject target)
{
    private Vector3 _shift, _tilt, _grow = Vector3.One;

    public Vector3 Shift
    {
        get => _shift;
        set
        {
            _shift = value;
            Apply();
        }
    }

    /// <summary>Degrees.</summary>
    public Vector3 Tilt
    {
        get => _tilt;
        set
        {
            _tilt = value;
            Apply();
        }
    }

    public Vector3 Grow
    {
        get => _grow;
        set
        {
            _grow = value;
            Apply();
        }
    }

    private void Apply() => target.SetSway(_shift, Calc.FromAngles(_tilt), _grow);
}
