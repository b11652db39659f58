namespace Engine;

/// <summary>Finds the areas under a pointer that its camera sees.</summary>
public class AreaRaycaster : Raycaster
{
    public override void Cast(Pointer pointer, List<Hit> hits)
    {
        if (Eye is not { } eye)
            return;
        var ray = eye.ScreenRay(pointer.Position);
        foreach (var area in Area.Live)
        {
            if ((eye.Sees & 1 << area.Object.Layer) == 0 || !ray.Hits(new Plane(Vector3.UnitZ, -area.Object.Position.Z), out float distance))
                continue;
            var point = ray.At(distance);
            if (area.Contains(point))
                hits.Add(new Hit(area.Object, area, point, distance));
        }
    }
}
