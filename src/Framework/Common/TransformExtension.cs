namespace Quarn.Core;

public static class TransformExtension
{
    private static readonly Vector3[] s_worldCorners = new Vector3[4];

    public static void DestroyAllChildren(this SceneObject it)
    {
        for (int i = it.Children.Count - 1; i >= 0; i--)
            it.Children[i].Destroy();
    }

    public static void GetChilds(this SceneObject it, List<SceneObject> result)
    {
        result.Clear();
        result.AddRange(it.Children);
    }

    /// <summary>The nearest object of that name from the parent downwards, itself included.</summary>
    public static SceneObject? FindDeepChild(this SceneObject parent, string name)
    {
        var queue = new Queue<SceneObject>([parent]);
        while (queue.TryDequeue(out var it))
        {
            if (it.Name == name)
                return it;
            foreach (var child in it.Children)
                queue.Enqueue(child);
        }
        return null;
    }

    /// <summary>Of active direct children only.</summary>
    public static T[] GetChildComponents<T>(this SceneObject it) where T : Component =>
        [.. it.FindAll<T>().Where(part => part.Object.Parent == it)];

    public static void SetX(this SceneObject it, float value) => it.Position = it.Position with { X = value };

    public static void SetY(this SceneObject it, float value) => it.Position = it.Position with { Y = value };

    public static void SetZ(this SceneObject it, float value) => it.Position = it.Position with { Z = value };

    public static void SetXY(this SceneObject it, float x, float y) => it.Position = it.Position with { X = x, Y = y };

    public static void SetLocalX(this SceneObject it, float value) => it.LocalPosition = it.LocalPosition with { X = value };

    public static void SetLocalY(this SceneObject it, float value) => it.LocalPosition = it.LocalPosition with { Y = value };

    public static void SetLocalZ(this SceneObject it, float value) => it.LocalPosition = it.LocalPosition with { Z = value };

    public static Bounds GetWorldBounds(this Frame frame)
    {
        frame.Corners(s_worldCorners);
        var bounds = new Bounds(s_worldCorners[0], Vector3.Zero);
        foreach (var corner in s_worldCorners)
            bounds = bounds.With(corner);
        return bounds;
    }

    public static void LocalIdentity(this SceneObject it)
    {
        it.LocalPosition = Vector3.Zero;
        it.LocalScale = Vector3.One;
        it.LocalRotation = Quaternion.Identity;
    }
}
