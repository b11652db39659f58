using Quarn.Controls.Layout;
using Quarn.Core;

namespace GamesStartScene;

/// <summary>Something that moves while the menu scrolls, beyond the ends too.</summary>
public abstract class ScrollFollower : Component
{
    // Scroll positions, in pixels of the layout.
    [FromScene] private RangeFloat _alignXRange = new(0, -980);
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private bool _enabled = true;

    protected override void OnCreated()
    {
        _layoutScroll.ContentAlignChanged += Follow;
        _layoutScroll.ContentAlignChangedByTween += position => Scroll(position.X);
    }

    /// <summary>0 at the first position of the range, 1 at the last.</summary>
    protected abstract void Follow(float share);

    private void Follow(Vector3 position, LateUpdateLayoutArgs args, LayoutUpdateResult result)
    {
        Scroll(position.X);
        result.ForceUpdateSystem();
    }

    private void Scroll(float x)
    {
        if (_enabled)
            Follow(_alignXRange.UnLerp(x));
    }
}
