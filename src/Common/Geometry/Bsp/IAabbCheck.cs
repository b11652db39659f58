namespace QuarnGeometry.Core.Frustum.Bsp;

/// <summary>Whether an item lies within a box.</summary>
public interface IAabbCheck<T>
{
    bool Contains(Bounds bounds, T value);
}

/// <summary>Whether an item may be seen.</summary>
public interface IFrustumCheck<T>
{
    bool IsVisible(FrustumWorldPlanes frustum, T value);
}

public class AabbCheck<T> : IAabbCheck<T>
{
    public bool Contains(Bounds bounds, T value) => value is not IAabb item || bounds.Contains(item.bounds.Min) && bounds.Contains(item.bounds.Max);
}

public class FrustumCheckAabb<T> : IFrustumCheck<T>
{
    public bool IsVisible(FrustumWorldPlanes frustum, T value) => value is not IAabb item || frustum.IsVisible(item.bounds);
}
