namespace Utils.Motions;

public interface IBindingTarget
{
    /// <summary>The point that this one follows.</summary>
    SceneObject GetBindingTarget(SceneObject entry);
}

/// <summary>Wants to know where it is taken.</summary>
public interface IBindingEntry
{
    void ApplyTransform(SceneObject target);
}

/// <summary>Is locked while it is bound.</summary>
public interface IBindingLock
{
    void AddBindingLock();

    void RemoveBindingLock();
}
