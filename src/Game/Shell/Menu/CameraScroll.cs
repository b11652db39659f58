using Quarn.Controls.Layout;
using Quarn.Core;

namespace GamesStartScene;

/// <summary>Moves a camera along the land as the menu scrolls, beyond the ends too.</summary>
public sealed class CameraScroll : Component
{
    [FromScene] private RangeFloat _cameraXRange = new(-2.36f, 10.85f);
    [FromScene] private RangeFloat _alignXRange = new(0, -980);
    [FromScene] private Camera _camera;
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private bool _enabled = true;

    protected override void OnCreated() => _layoutScroll.ContentAlignChanged += Follow;

    private void Follow(Vector3 position, LateUpdateLayoutArgs args, LayoutUpdateResult result)
    {
        if (!_enabled)
            return;
        var place = _camera.Object.Position;
        _camera.Object.Position = place with { X = _cameraXRange.ExtraLerp(_alignXRange.UnLerp(position.X)) };
        result.ForceUpdateSystem();
    }
}
