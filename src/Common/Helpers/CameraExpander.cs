namespace Utils.CameraUtils;

/// <summary>Widens the view on narrow screens, so that nothing at the sides is lost.</summary>
[Needs(typeof(Camera))]
public class CameraExpander : Component
{
    [FromScene] private Vector2 _referenceResolution = new(2730, 1536);
    [FromScene] private float _originFov = 40;
    private Camera _camera;

    protected override void OnCreated() => _camera = Object.Get<Camera>()!;

    protected override void OnLateFrame() =>
        _camera.Angle = _originFov * Math.Max(1, _referenceResolution.X / _referenceResolution.Y / _camera.Aspect);
}
