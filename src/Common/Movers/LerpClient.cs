namespace Utils.Movers.Core.LerpMove;

/// <summary>A bare value, usually a target.</summary>
public class LerpClient<T>(T position) : ILerpClient<T>
{
    public T lerpPosition { get; set; } = position;
}
