namespace Quarn.Controls.Layout;

public static class LayoutUtils
{
    /// <summary>The nearest one above the object, not on it.</summary>
    public static T? GetParentComponent<T>(SceneObject? transform) where T : class => transform?.Parent?.FindUp<T>();

    public static LayoutSystem? GetParentLayoutSystem(SceneObject? transform) => GetParentComponent<LayoutSystem>(transform);

    public static float GetAlign(LayoutPointHorizontalAlign align) => align switch
    {
        LayoutPointHorizontalAlign.Left => 0,
        LayoutPointHorizontalAlign.Right => 1,
        _ => 0.5f,
    };

    public static float GetAlign(LayoutPointVerticalAlign align) => align switch
    {
        LayoutPointVerticalAlign.Top => 1,
        LayoutPointVerticalAlign.Bottom => 0,
        _ => 0.5f,
    };

    internal static bool IsAtOrBelow(this SceneObject transform, SceneObject top)
    {
        for (var it = transform; it != null; it = it.Parent)
            if (it == top)
                return true;
        return false;
    }

    /// <summary>Like Position, but rounding doesn't make a thing at rest look moved, which would cost a new drawing.</summary>
    internal static void PlaceAt(this SceneObject transform, Vector3 position)
    {
        if (!Calc.Same(transform.Position, position))
            transform.Position = position;
    }

    /// <summary>The scale of what stands below the object, animations included.</summary>
    internal static Vector3 ScaleBelow(SceneObject? transform)
    {
        if (transform == null)
            return Vector3.One;
        var (x, y, z) = AxesOf(transform);
        return new Vector3(x.Length(), y.Length(), z.Length());
    }

    /// <summary>The object's axes as they are drawn, so that what hangs on an animated panel moves with it.</summary>
    internal static LayoutRectInfo RectOf(SceneObject transform, Vector2 size, Vector2 pivot)
    {
        var (x, y, z) = AxesOf(transform);
        return new LayoutRectInfo(transform.ToWorld.Translation, Direction(x, transform.Right), Direction(y, transform.Up), Direction(z, transform.Forward), size, pivot);

        // A panel that has shrunk to nothing still has a direction.
        static Vector3 Direction(Vector3 axis, Vector3 atRest) => Calc.Normal(axis) is var normal && normal != Vector3.Zero ? normal : atRest;
    }

    private static (Vector3 X, Vector3 Y, Vector3 Z) AxesOf(SceneObject transform)
    {
        ref readonly var world = ref transform.ToWorld;
        return (new(world.M11, world.M12, world.M13), new(world.M21, world.M22, world.M23), new(world.M31, world.M32, world.M33));
    }
}
