namespace RodIroze.Games.StarsFigures.Figures;

/// <summary>Where something stood in the world at one moment.</summary>
public readonly record struct StarPosition(Vector3 Position, Quaternion Rotation)
{
    public StarPosition(SceneObject transform)
        : this(transform.Position, transform.Rotation)
    {
    }
}
