using Quarn.Controls.Layout;
using Quarn.Core;

namespace GamesStartScene;

/// <summary>Moves a sheet of the land more slowly than what stands on it.</summary>
public sealed class ParalaxLayoutScroll : ScrollFollower
{
    [FromScene] private RangeFloat _layoutXRange = new(0, 500);
    [FromScene] private LayoutRect _targetScroll;

    protected override void Follow(float share) =>
        _targetScroll.AlignPosition = _targetScroll.AlignPosition with { X = _layoutXRange.ExtraLerp(share) };
}
