namespace Engine;

/// <summary>Finds the components that a field may mean which its file leaves out.</summary>
internal sealed class Fitting(IReadOnlyList<SceneObject> roots, Func<SceneObject, bool> isPlaced)
{
    private readonly Dictionary<Type, List<Component>> _everywhere = [];

    /// <summary>Those on the same object, else below it, else in the template around it, else anywhere.</summary>
    public List<Component> For(Component part, Type type)
    {
        var found = new List<Component>();
        AddOn(part.Object, part, type, found);
        if (found.Count > 0)
            return found;
        if (!_everywhere.TryGetValue(type, out var everywhere))
        {
            _everywhere[type] = everywhere = [];
            foreach (var root in roots)
                AddBelow(root, null, type, everywhere);
        }
        // Mostly there is one for all: a camera, a service.
        if (everywhere.Count > 1)
        {
            AddBelow(part.Object, part, type, found);
            for (var it = part.Object; it is not null && found.Count == 0; it = it.Parent)
                if (isPlaced(it))
                    AddBelow(it, part, type, found);
        }
        return found.Count > 0 ? found : everywhere.FindAll(it => !ReferenceEquals(it, part));
    }

    private static void AddBelow(SceneObject it, Component? part, Type type, List<Component> found)
    {
        AddOn(it, part, type, found);
        foreach (var child in it.Children)
            AddBelow(child, part, type, found);
    }

    private static void AddOn(SceneObject it, Component? part, Type type, List<Component> found)
    {
        foreach (var other in it.Components)
            if (!ReferenceEquals(other, part) && type.IsInstanceOfType(other) && !other.IsGone)
                found.Add(other);
    }
}
