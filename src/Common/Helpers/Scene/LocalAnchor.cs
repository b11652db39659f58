namespace CoreUtils.Stupid;

/// <summary>Keeps its place in the window while the camera moves, without leaving its own plane.</summary>
public class LocalAnchor : Component
{
    [FromScene] public Camera mainCamera;

    /// <summary>0 to 1 from the lower left.</summary>
    [FromScene] public Vector3 viewportPos;
    [FromScene] public bool modifyX = true, modifyY = true, modifyZ = true;

    protected override void OnLateFrame()
    {
        var (place, normal) = (Object.Position, Calc.Normal(Vector3.Transform(Vector3.UnitZ, Object.Rotation)));
        var ray = mainCamera.ViewRay(new Vector2(viewportPos.X, viewportPos.Y));
        if (!ray.Hits(new Plane(normal, -Vector3.Dot(normal, place)), out float enter))
            return;
        var hit = ray.At(enter);
        Object.Position = new Vector3(modifyX ? hit.X : place.X, modifyY ? hit.Y : place.Y, modifyZ ? hit.Z : place.Z);
    }
}
