using GamesStartScene;

namespace Submenus;

/// <summary>A sticker book on the shelf, with the number of stickers that wait for it.</summary>
public sealed class LaunchStickerbookButton : MenuButton
{
    [FromScene] private string _stickerBook = "";
    [FromScene] private SceneObject _newStickersIndicator;
    [FromScene] private Text _newStickersNumberText;

    public event Action<string>? OnButtonClicked;

    public string StickerBook => _stickerBook;

    /// <param name="count">Stickers that are won and not pasted yet.</param>
    public void Init(int count)
    {
        _newStickersIndicator.Active = count > 0;
        _newStickersNumberText.Value = $"+{count}";
    }

    protected override void Tap()
    {
        OnButtonClicked?.Invoke(_stickerBook);
        PlayTap();
    }
}
