using Quarn.Core;

namespace Quarn.Controls.Align;

public enum AlignX { None, Left, Center, Right, Fill }

public enum AlignY { None, Top, Center, Bottom, Fill }

/// <summary>Keeps a thing of the world beside an edge of the picture, whatever the window's shape.</summary>
public sealed class AlignToCamera : Component
{
    [FromScene] private string _cameraTag = "MainCamera";
    [FromScene] private AlignX _alignX;
    [FromScene] private AlignY _alignY;
    /// <summary>How far beside the edge, in the world.</summary>
    [FromScene] private float _alignValueX;
    [FromScene] private float _alignValueY;
    private Camera? _camera;

    protected override void OnCreated() => _camera = GameObjectLookup.ByTag<Camera>(_cameraTag);

    protected override void OnLateFrame()
    {
        if (_camera == null)
            return;
        if (_alignX != AlignX.None)
            Move(_camera, place => place with { X = _alignX switch { AlignX.Left => 0, AlignX.Center => 0.5f, AlignX.Right => 1, _ => place.X } }, _camera.Object.Right * _alignValueX);
        if (_alignY != AlignY.None)
            Move(_camera, place => place with { Y = _alignY switch { AlignY.Top => 1, AlignY.Center => 0.5f, AlignY.Bottom => 0, _ => place.Y } }, _camera.Object.Up * _alignValueY);
    }

    private void Move(Camera camera, Func<Vector2, Vector2> align, Vector3 offset)
    {
        var place = camera.ToView(Object.Position);
        Object.Position = camera.OnPlaneOf(Object, align(new Vector2(place.X, place.Y))) + offset;
    }
}

internal static class ViewPlane
{
    /// <summary>The place seen at this part of the picture, from 0 to 1, as far away as the thing.</summary>
    public static Vector3 OnPlaneOf(this Camera camera, SceneObject it, Vector2 view)
    {
        var ray = camera.ViewRay(view);
        var normal = camera.Object.Forward;
        ray.Hits(new Plane(normal, -Vector3.Dot(normal, it.Position)), out float distance);
        return ray.At(distance);
    }
}
