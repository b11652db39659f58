namespace Engine;

/// <summary>All drawables at and below it are drawn together, before or after everything else at its level.</summary>
public class SortGroup : Component
{
    /// <summary>Goes before the order.</summary>
    public int Layer { get; set => SceneObject.ChangeTree(ref field, value); }

    public int Order { get; set => SceneObject.ChangeTree(ref field, value); }
}
