using Quarn.Controls.Layout;
using Quarn.Core;

namespace GamesStartScene;

/// <summary>A sheet of the land that moves more slowly than what stands on it.</summary>
public sealed class ParalaxLayoutScroll : Component
{
    [FromScene] private RangeFloat _layoutXRange = new(0, 500);
    [FromScene] private RangeFloat _alignXRange = new(0, -980);
    [FromScene] private LayoutRect _targetScroll;
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private bool _enabled = true;

    protected override void OnCreated() => _layoutScroll.ContentAlignChanged += Follow;

    private void Follow(Vector3 position, LateUpdateLayoutArgs args, LayoutUpdateResult result)
    {
        if (!_enabled)
            return;
        _targetScroll.AlignPosition = _targetScroll.AlignPosition with { X = _layoutXRange.ExtraLerp(_alignXRange.UnLerp(position.X)) };
        result.ForceUpdateSystem();
    }
}
