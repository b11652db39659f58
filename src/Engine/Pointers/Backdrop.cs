namespace Engine;

/// <summary>Its object gets the touches that nobody else wants.</summary>
public class Backdrop : Raycaster
{
    public Backdrop() => Rank = 0;

    public override void Cast(Pointer pointer, List<Hit> hits)
    {
        if (Eye is not { } eye)
            return;
        var ray = eye.ScreenRay(pointer.Position);
        ray.Hits(new Plane(Vector3.UnitZ, -Object.Position.Z), out float distance);
        hits.Add(new Hit(Object, this, ray.At(distance), distance));
    }
}
