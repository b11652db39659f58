namespace Engine;

/// <summary>Finds what blocks touches on the canvas beside it. Switched off, the canvas lets them through.</summary>
public class CanvasRaycaster : Raycaster
{
    private readonly List<Drawable> _drawables = [];
    private int _tree = -1;

    public CanvasRaycaster() => Rank = 3;

    internal override Camera? Eye => Object.Get<Canvas>()?.Eye;

    public override void Cast(Pointer pointer, List<Hit> hits)
    {
        if (Eye is not { } eye)
            return;
        if (_tree != SceneObject.TreeVersion)
        {
            _drawables.Clear();
            Object.FindAll(into: _drawables);
            _tree = SceneObject.TreeVersion;
        }
        var ray = eye.ScreenRay(pointer.Position);
        foreach (var drawable in _drawables)
        {
            var it = drawable.Object;
            // Also not what is shrunk to nothing: it waits to pop up.
            if (!drawable.Blocks || !drawable.IsLive || it.ToWorld.X == Vector4.Zero)
                continue;
            var plane = new Plane(it.Forward, -Vector3.Dot(it.Forward, it.Position));
            if (!ray.Hits(plane, out float distance))
                continue;
            var point = ray.At(distance);
            var place = Vector3.Transform(point, it.ToLocal);
            if (drawable.Extent.Contains(new Vector2(place.X, place.Y)))
                hits.Add(new Hit(it, drawable, point, distance));
        }
    }
}
