using Metagame.Audio;
using Quarn.Audio;

namespace CreativeGames.Games.StickerBook;

/// <summary>Invites the child to win more stickers in the games.</summary>
public sealed class GetMoreNote : Component
{
    [FromScene] private Animator _animator;
    [FromScene] private string _showAnimation = "show";
    [FromScene] private Term _openScreenVoice;
    [Inject] private QuarnAudio _audio;

    public void Show()
    {
        _animator.Trigger(_showAnimation);
        if (!_audio.IsVoiceChannelBusy())
            _audio.Say(_openScreenVoice);
    }
}
