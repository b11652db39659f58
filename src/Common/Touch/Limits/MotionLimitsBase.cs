namespace Utils.Motions.Core.DragDrop;

/// <summary>The space in which things may be moved.</summary>
public abstract class MotionLimitsBase : Component
{
    /// <summary>Walls that don't stop what lies in a hand.</summary>
    public abstract EntryColliders colliders { get; }

    public abstract bool RaycastFront(Ray ray, out float enter);

    /// <summary>Where the ray meets a wall from inside.</summary>
    public abstract bool Raycast(Ray ray, out float enter);

    /// <summary>The nearest allowed place.</summary>
    public abstract Vector3 Limit(Vector3 position, Vector3 size);

    public abstract bool Contains(Vector3 position, Vector3 size);

    public abstract Bounds GetTotalBounds();

    public abstract float GetFloor();

    public abstract bool CheckSnappingBounds(Bounds bounds);
}
