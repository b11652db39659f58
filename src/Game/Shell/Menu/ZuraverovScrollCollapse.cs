using Quarn.Controls.Layout;

namespace GamesStartScene;

/// <summary>Makes the doll house small while the child looks at other parts of the village, and moves the gift along.</summary>
public sealed class ZuraverovScrollCollapse : Component
{
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private float _expandedPosition;
    [FromScene] private float _collapsePosition = -330;
    [FromScene] private float _expandPosition = -256;
    [FromScene] private Animator _animator;
    [FromScene] private string _collapseState = "CollapseFast";
    [FromScene] private string _expandState = "ExpandFast";
    [FromScene] private string _giftPositionSyncState = "GiftPositionSync";
    [FromScene] private int _giftPositionSyncLayer = 1;
    private bool _isCollapsed;

    protected override void OnCreated()
    {
        _layoutScroll.ContentAlignChanged += (position, _, _) => Follow(position.X);
        _layoutScroll.ContentAlignChangedByTween += position => Follow(position.X);
    }

    private void Follow(float x)
    {
        if (_isCollapsed)
        {
            // Expands later than it collapses, so that it never flickers at the border.
            if (x < _expandPosition)
                return;
            _animator.Play(_expandState);
            _isCollapsed = false;
        }
        else if (x < _collapsePosition)
        {
            _animator.Play(_collapseState);
            _isCollapsed = true;
        }
        float share = Math.Clamp((x - _expandedPosition) / (_collapsePosition - _expandedPosition), 0, 1);
        _animator.Play(_giftPositionSyncState, _giftPositionSyncLayer, share);
    }
}
