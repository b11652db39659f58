using Metagame.Audio;
using Quarn.Audio;

namespace CreativeGames.Games.StickerBook;

/// <summary>What is heard of stickers.</summary>
public sealed class StickerBookFx : Component
{
    [FromScene] private Sound _stickerPlaceSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlaceSticker() => _quarnAudio.PlayFx(_stickerPlaceSound);

    /// <summary>Each has a spoken line called like the sticker. The last one tapped is heard.</summary>
    public void SayName(string stickerId)
    {
        _quarnAudio.StopVoiceChannel();
        _quarnAudio.Say(new Term(stickerId.ToLowerInvariant()));
    }
}
