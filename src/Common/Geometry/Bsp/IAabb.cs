namespace QuarnGeometry.Core.Frustum;

/// <summary>Has an upright box in the world.</summary>
public interface IAabb
{
    Bounds bounds { get; }
}
