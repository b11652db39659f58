namespace Engine;

/// <summary>Where the player sees an object, and whether a finger reaches it.</summary>
internal static class Sight
{
    // Tried one after the other when something lies over the middle.
    private static readonly Vector2[] s_places =
        [new(0.5f), new(0.5f, 0.3f), new(0.5f, 0.7f), new(0.3f, 0.5f), new(0.7f, 0.5f), new(0.25f), new(0.75f), new(0.25f, 0.75f), new(0.75f, 0.25f)];

    /// <summary>The first active object of this name or path, also one that stays when scenes change.</summary>
    public static SceneObject? Find(string name)
    {
        string[] path = name.Split('/');
        foreach (string scene in Tree.Scenes)
            foreach (var root in Tree.Roots(scene))
                if (root.IsAwake && Find(root, path) is { } found)
                    return found;
        return null;
    }

    /// <summary>A point, in pixels, where a finger touches the object and nothing above it.</summary>
    public static Vector2? Free(string name)
    {
        if (!Pointers.Enabled || Find(name) is not { } it || Eye(it) is not { } eye)
            return null;
        foreach (var share in s_places)
        {
            var point = ToScreen(it, share, eye);
            var probe = new Pointer(0, 0) { Position = point };
            if (point != Vector2.Clamp(point, Vector2.Zero, new Vector2(Screen.Width, Screen.Height)))
                continue;
            var hit = Aim.Best(probe, null, out _);
            if (hit.Part is Backdrop && hit.Object != it ? !IsShrunk(it) && Meets(it, eye.ScreenRay(point)) : Reaches(it, hit.Object))
                return point;
        }
        return null;
    }

    public static Vector2? Center(SceneObject it) => Eye(it) is { } eye ? ToScreen(it, new Vector2(0.5f), eye) : null;

    public static string Explain(string name)
    {
        if (Find(name) is not { } it)
            return $"There is no active '{name}'";
        if (Eye(it) is not { } eye)
            return $"No camera sees '{name}'";
        var point = ToScreen(it, new Vector2(0.5f), eye);
        var above = Aim.Best(new Pointer(0, 0) { Position = point }, null, out _).Object;
        if (point.X < 0 || point.Y < 0 || point.X >= Window.Width || point.Y >= Window.Height)
            return $"'{name}' is outside the picture, at {point}";
        return !Pointers.Enabled ? $"'{name}' can't be touched: pointers are off"
            : IsShrunk(it) ? $"'{name}' is shrunk to nothing"
            : above == null ? $"'{name}' can't be touched: nothing takes touches at {point}"
            : $"'{name}' is covered by '{above.Path}' at {point}";
    }

    private static SceneObject? Find(SceneObject it, ReadOnlySpan<string> path)
    {
        if (!it.IsActive)
            return null;
        if (it.Name == path[0])
        {
            if (path.Length == 1)
                return it;
            foreach (var child in it.Children)
                if (Find(child, path[1..]) is { } found)
                    return found;
        }
        foreach (var child in it.Children)
            if (Find(child, path) is { } found)
                return found;
        return null;
    }

    // Whoever gets the touches that hit nothing else looks for solid things himself. Scenery is reached where none of them is.
    private static bool Meets(SceneObject it, Ray ray)
    {
        var hits = new Hit[100];
        int count = Physics.Cast(ray, hits);
        int covered = Array.FindIndex(hits, 0, count, hit => !Reaches(it, hit.Part!.Object) && hit.Part is Collider { Trigger: false, Body: not null });
        int found = it.Find<Collider>() == null ? count : Array.FindIndex(hits, 0, count, hit => Reaches(it, hit.Part!.Object));
        return found >= 0 && (covered < 0 || found < covered);
    }

    // By itself or by an animator.
    private static bool IsShrunk(SceneObject it) =>
        Vector3.TransformNormal(Vector3.One, (it.Find<Area>()?.Object ?? it.Find<Drawable>()?.Object ?? it).ToWorld) is { X: 0, Y: 0 };

    // The touch may belong to a part of the object, or to the whole of which it is a part.
    private static bool Reaches(SceneObject it, SceneObject? hit)
    {
        if (hit == null)
            return false;
        for (var above = hit; above is not null; above = above.Parent)
            if (above == it)
                return true;
        for (var above = it; above is not null; above = above.Parent)
            if (above == hit)
                return true;
        return false;
    }

    private static Camera? Eye(SceneObject it)
    {
        if (it.FindUp<Canvas>() is { } canvas)
            return canvas.Eye;
        // Menus that stay when scenes change stand before a camera of their own.
        if (it.FindUp<Raycaster>()?.Camera is { } own && own != null)
            return own;
        bool Sees(Camera camera) => (camera.Sees & 1 << it.Layer) != 0 && camera.Target == null;
        // Layers of the interface have a camera of their own over the game's.
        return Camera.Main is { } main && Sees(main) ? main : Camera.Live.Where(Sees).MaxBy(camera => camera.Order);
    }

    private static Vector2 ToScreen(SceneObject it, Vector2 share, Camera eye)
    {
        Vector3 point;
        if (it.Find<Area>() is { } area)
        {
            _ = area.Outline;
            point = new Vector3(area.Box.Min + share * (area.Box.Max - area.Box.Min), area.Object.Position.Z);
        }
        else if (it.Find<Drawable>() is { } drawable)
        {
            var box = drawable.Extent;
            point = Vector3.Transform(new Vector3(box.X + share.X * box.Width, box.Y + share.Y * box.Height, 0), drawable.Object.ToWorld);
        }
        else
        {
            point = it.Position;
        }
        var pixel = eye.ToScreen(point);
        return new Vector2(pixel.X, pixel.Y);
    }
}
