using Quarn.Controls.Layout;
using Quarn.Core;

namespace MetaGame.MiniGames.Progress;

/// <summary>One round on the progress bar: empty, or filled when it is done.</summary>
public sealed class ProgressItem : Component, IFactoryInit<ProgressItemArgs>
{
    [FromScene] private BoolAnimator _fillAnimator;
    [FromScene] private LayoutRect _layoutRect;

    public ILayoutRect Rect => _layoutRect;

    public bool IsFilled => _fillAnimator.boolValue;

    public void Init(ProgressItemArgs args)
    {
    }

    public void SetRect(Vector3 alignPosition, Vector2 size)
    {
        _layoutRect.AlignPosition = alignPosition;
        _layoutRect.Size = size;
    }

    public void SetActive(bool value) => _fillAnimator.SetValue(value);
}
