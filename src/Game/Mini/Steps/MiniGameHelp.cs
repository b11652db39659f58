using Metagame.Audio;
using Quarn.Audio;
using Quarn.Core.Asyncs;

namespace MiniGames.UI;

/// <summary>
/// Says what to do, and helps a child who is stuck, by mistakes or by doing nothing: first with words, then also with the hand.
/// The game says when it is played and what was right.
/// </summary>
public sealed class MiniGameHelp : Component
{
    [FromScene] private Term _task;
    [FromScene] private Term _tryAgain = new("again");
    [FromScene] private int _mistakesUntilVoice = 2;
    [FromScene] private float _pauseSeconds = 12;

    /// <summary>The sound for a wrong answer comes first.</summary>
    [FromScene] private float _voiceDelay = 0.5f;
    [Inject] private QuarnAudio _audio;
    private bool _isPlayed;
    private int _mistakes, _pauses;
    private float _stillSeconds;

    /// <summary>The hand shows the next right thing.</summary>
    public event Action? onHand;

    public void Begin()
    {
        _isPlayed = true;
        Object.Promise(SayTaskAsync);
    }

    public void End()
    {
        _isPlayed = false;
        Object.CancelPromise(SayTaskAsync);
        Object.CancelPromise(EncourageAsync);
    }

    public void Answer(bool isRight)
    {
        _mistakes = isRight ? 0 : _mistakes + 1;
        if (_mistakes >= _mistakesUntilVoice)
            Object.Promise(EncourageAsync);
    }

    protected override void OnFrame()
    {
        if (!_isPlayed)
            return;
        bool isStill = Pointers.Down.Count == 0 && !_audio.IsVoiceChannelBusy();
        _stillSeconds = isStill ? _stillSeconds + Clock.Delta : 0;
        if (_stillSeconds < _pauseSeconds)
            return;
        _stillSeconds = 0;
        Repeat(withHand: ++_pauses > 1);
    }

    private async Promise SayTaskAsync()
    {
        // The name of the game, or the praise for the last step, may still be under way.
        await _audio.WaitForVoiceAsync();
        _audio.Say(_task);
    }

    private async Promise EncourageAsync()
    {
        bool isFirst = (_mistakes - _mistakesUntilVoice) % 2 == 0;
        await Timeline.Delay(_voiceDelay);
        await _audio.WaitForVoiceAsync();
        if (_mistakes == 0)
            return;
        if (isFirst)
            _audio.Say(_tryAgain);
        else
            Repeat(withHand: true);
    }

    private void Repeat(bool withHand)
    {
        _audio.Say(_task);
        if (withHand)
            onHand?.Invoke();
    }
}
