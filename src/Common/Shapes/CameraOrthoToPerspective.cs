namespace Velko.CameraUtils;

/// <summary>Sets a camera with perspective back so far that it sees as much of the ground at z = 0 as a flat one would.</summary>
[Needs(typeof(Camera))]
public sealed class CameraOrthoToPerspective : Component
{
    protected override void OnCreated()
    {
        var camera = Object.Get<Camera>()!;
        if (camera.Flat)
            return;
        float distance = camera.HalfHeight / MathF.Tan(camera.Angle * MathF.PI / 360);
        Object.Position = Object.Position with { Z = -Math.Clamp(distance, camera.Near, camera.Far) };
    }
}
