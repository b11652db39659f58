namespace Utils.Movers.Core.LerpMove;

/// <summary>A value that can follow another.</summary>
public interface ILerpClient<T>
{
    T lerpPosition { get; set; }
}
