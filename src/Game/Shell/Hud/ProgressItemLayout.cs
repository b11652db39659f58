using Quarn.Controls;
using Quarn.Controls.Layout;

namespace MetaGame.MiniGames.Progress;

/// <summary>Sets the progress items side by side across its own rectangle.</summary>
public sealed class ProgressItemLayout : Component
{
    private readonly List<ProgressItem> _items = [];

    [FromScene] private float _padding;
    [FromScene] private LayoutRect _layoutRect;
    [Inject] private LayoutSystem _layoutSystem;
    [Inject] private ControlsSystem _controlsSystem;
    [Inject] private ProgressItemFactory _progressItemFactory;

    /// <summary>Of the first item that is still empty.</summary>
    public Vector3? NextPlace
    {
        get
        {
            foreach (var item in _items)
                if (!item.IsFilled)
                    return item.Object.Position;
            return null;
        }
    }

    public void SetCount(int count)
    {
        bool isGrowing = _items.Count < count;
        while (_items.Count < count)
            _items.Add(_progressItemFactory.Instantiate(new ProgressItemArgs()));
        while (_items.Count > count)
            RemoveLast();
        BuildItems();
        if (isGrowing)
            RebuildSystems();
    }

    /// <summary>Each completed round fills its own item.</summary>
    public void SetProgress(int value)
    {
        if (value >= 1 && value <= _items.Count)
            _items[value - 1].SetActive(true);
    }

    private void RemoveLast()
    {
        var item = _items[^1];
        _items.RemoveAt(_items.Count - 1);
        _layoutSystem.RemoveRect(item.Rect);
        item.Object.Destroy();
    }

    private void BuildItems()
    {
        var whole = _layoutRect.Size;
        float slot = whole.X / Math.Max(1, _items.Count);
        float x = (slot - whole.X) * 0.5f;
        foreach (var item in _items)
        {
            item.SetRect(new Vector3(x, 0, 0), new Vector2(slot - _padding, whole.Y));
            item.SetActive(false);
            x += slot;
        }
    }

    private void RebuildSystems()
    {
        _controlsSystem.RebuildControls(Object);
        _layoutSystem.RebuildNode(Object);
    }
}
