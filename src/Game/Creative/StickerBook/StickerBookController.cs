using Quarn.Core.Asyncs;

namespace CreativeGames.Games.StickerBook;

/// <summary>The places of one book.</summary>
public sealed class StickerBookController : Component
{
    [FromScene] private string _id;

    /// <summary>What the book opens at.</summary>
    [FromScene] private SceneObject _center;
    [FromScene] private float _hopPause = 0.1f;
    private List<StickerBookItem> _items = [];

    public event Action<StickerBookItem>? StickerClicked;

    public string Id => _id;

    public SceneObject Center => _center;

    /// <param name="shown">The stickers that are pasted.</param>
    public void Init(ICollection<string> shown)
    {
        _items = Object.FindAll<StickerBookItem>();
        foreach (var item in _items)
        {
            item.SetActive(shown.Contains(item.Id));
            item.Click += it => StickerClicked?.Invoke(it);
        }
    }

    public StickerBookItem? FindItem(string stickerId) => _items.Find(item => item.Id.Equals(stickerId, StringComparison.OrdinalIgnoreCase));

    /// <summary>All stickers hop, one after the other.</summary>
    public async Promise HopAsync()
    {
        foreach (var item in _items)
        {
            item.Hop();
            await Timeline.Delay(_hopPause);
        }
    }
}
