using Quarn.Core;

namespace GamesStartScene;

/// <summary>Moves a camera along the land.</summary>
public sealed class CameraScroll : ScrollFollower
{
    [FromScene] private RangeFloat _cameraXRange = new(-2.36f, 10.85f);
    [FromScene] private Camera _camera;

    protected override void Follow(float share) =>
        _camera.Object.Position = _camera.Object.Position with { X = _cameraXRange.ExtraLerp(share) };
}
