namespace Quarn.Core;

/// <summary>Shows the same width of the world in every window between two shapes.</summary>
[Needs(typeof(Camera))]
public sealed class WorldOrthoCameraScale : Component
{
    [FromScene] private Vector2 _referenceHeightAspect = new(4, 3);
    [FromScene] private Vector2 _referenceWidthAspect = new(16, 9);
    // Half the height that is seen in the narrow and in the wide window.
    [FromScene] private RangeFloat _orthographicSizeRange = new(10.24f, 7.68f);

    public void Apply(Camera camera)
    {
        var shapes = new RangeFloat(_referenceHeightAspect.X / _referenceHeightAspect.Y, _referenceWidthAspect.X / _referenceWidthAspect.Y);
        camera.HalfHeight = _orthographicSizeRange.Lerp(shapes.UnLerp(camera.Aspect));
    }

    protected override void OnLateFrame() => Apply(Object.Get<Camera>()!);
}
