using CreativeGames.Games.StickerBook;
using Metagame.Audio;
using MetaGame;
using Quarn.Addressable;
using Quarn.Audio;
using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace GamesStartScene.Reward;

/// <summary>The child picks one of several closed cards. All hold the sticker that it has won.</summary>
public sealed class StickerRewardItemsDialog : RewardItemsDialog<StickerRuntime>
{
    [FromScene] private BoolAnimator _continueAnimator;
    [FromScene] private LayoutRectPointerEvents _continueButton;
    [FromScene] private Term _wonVoice;
    [FromScene] private Term _pasteVoice;
    [FromScene] private VoiceLine _chooseVoice;

    /// <summary>First the card turns over, and is heard.</summary>
    [FromScene] private float _voicePause = 0.8f;
    [Inject] private QuarnAudio _quarnAudio;
    private List<StickerRewardView> _stickers = [];
    private PromiseCompletionSource? _completion;

    /// <summary>The child has picked a card.</summary>
    public event Action? Picked;

    protected override void OnCreated()
    {
        _stickers = Object.FindAll<StickerRewardView>();
        foreach (var sticker in _stickers)
            sticker.Click += Open;
        _continueButton.Click += _ => PromiseCompletionSource.SafeCompleteAndNull(ref _completion);
    }

    protected override async Promise OnLoad()
    {
        _chooseVoice.Enabled = true;
        foreach (var sticker in _stickers)
            sticker.Close();
        string address = StickerPreview.Address(RewardRuntime!.RewardId);
        var load = Assets.Load<Sprite>(address);
        Object.Own(new DisposableCallback(load.Release));
        var sprite = await load.ToPromise();
        if (sprite == null)
            Log.Error($"There is no picture for '{address}'", this);
        foreach (var sticker in _stickers)
            sticker.SetSprite(sprite);
    }

    protected override async Promise OnShow()
    {
        _completion = new PromiseCompletionSource();
        await _completion.promise;
        _continueAnimator.SetValue(false);
        // What comes next, before anybody asks for the next game.
        Object.CancelPromise(SayNameAsync);
        _quarnAudio.StopVoiceChannel();
        _quarnAudio.Say(_pasteVoice);
    }

    private void Open(StickerRewardView chosen)
    {
        foreach (var sticker in _stickers)
        {
            sticker.Click -= Open;
            if (sticker == chosen)
                sticker.Open();
            else
                sticker.Hide();
        }
        _continueAnimator.SetValue(true);
        Picked?.Invoke();
        Object.Promise(SayNameAsync);
    }

    /// <summary>"A new sticker!", and what it shows.</summary>
    private async Promise SayNameAsync()
    {
        // Who has chosen already isn't asked to choose.
        _chooseVoice.Enabled = false;
        _quarnAudio.StopVoiceChannel();
        await Timeline.Delay(_voicePause);
        await _quarnAudio.PlayVoiceAsync(Terms.Asset<Sound>(_wonVoice.Name));
        _quarnAudio.Say(new Term(RewardRuntime!.RewardId.ToLowerInvariant()));
    }
}
