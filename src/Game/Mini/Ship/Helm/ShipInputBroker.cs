namespace MiniGames.Games.Ship;

/// <summary>Where fingers and the helm meet.</summary>
public sealed class ShipInputBroker : Component
{
    private float _helmRotation;

    /// <summary>A finger has taken the helm.</summary>
    public event Action? onHandle;

    public bool isHandled { get; private set; }

    /// <summary>Where the helm stands: degrees to the right of straight on.</summary>
    public float helmActualRotation { get; set; }

    /// <summary>Where a finger points, in place of turning.</summary>
    public float? PointedRotation { get; set; }

    public void SetHandled(bool value)
    {
        if (isHandled == value)
            return;
        isHandled = value;
        if (value)
            onHandle?.Invoke();
    }

    public void RotateHelm(float delta) => _helmRotation += delta;

    /// <summary>By how much fingers have turned since the last time.</summary>
    public float ReadHelmRotation()
    {
        float rotation = _helmRotation;
        _helmRotation = 0;
        return rotation;
    }
}
