namespace Metagame.TimeControl;

/// <summary>One wish to slow or stop game time. It holds until it is disposed.</summary>
public interface ITimeScale : IDisposable
{
    /// <param name="scale">1 is normal speed, 0 stops time.</param>
    /// <param name="duration">Real seconds until the scale is reached.</param>
    void SetScale(float scale, float duration);
}
