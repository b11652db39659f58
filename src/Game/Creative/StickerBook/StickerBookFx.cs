using Quarn.Audio;

namespace CreativeGames.Games.StickerBook;

/// <summary>What is heard when a sticker sticks.</summary>
public sealed class StickerBookFx : Component
{
    [FromScene] private Sound _stickerPlaceSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlaceSticker() => _quarnAudio.PlayFx(_stickerPlaceSound);
}
