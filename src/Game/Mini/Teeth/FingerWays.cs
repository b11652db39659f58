using Utils.PointersEvents;

namespace MiniGames.Games.Teeth;

/// <summary>Remembers where each finger was, since a fast one goes far from one frame to the next.</summary>
public sealed class FingerWays
{
    private readonly Dictionary<PointerFilter, Ray> _rays = [];

    /// <summary>Where the finger comes from. A new touch comes from its own place.</summary>
    public Ray Next(PointerEvent e)
    {
        var from = e.type == PointerEventType.Start ? e.ray : _rays.GetValueOrDefault(e.pointer, e.ray);
        _rays[e.pointer] = e.ray;
        return from;
    }
}
