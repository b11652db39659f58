using Metagame.Audio;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame.MiniGames.Progress;

/// <summary>Shows after each round how many of the game's rounds are done.</summary>
public sealed class ProgressBar : Component
{
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private ProgressItemLayout _layout;
    [FromScene] private Text _text;
    [FromScene] private Term _textFormat;
    [FromScene] private float _showDelay = 0.5f;
    [FromScene] private float _notifyTimeout = 1;
    [Inject] private AudioFxService _audioFxService;
    private int _count;

    /// <summary>Where the next star belongs.</summary>
    public Vector3 NextPlace => _layout.NextPlace ?? Object.Position;

    public void SetVisible(bool value) => _visibleAnimator.SetValue(value);

    public void SetCount(int count)
    {
        _count = count;
        SetProgressText(0);
        _layout.SetCount(count);
    }

    public void SetProgressText(int value) => _text.Value = string.Format(_textFormat.Text ?? "{0}/{1}", value, _count);

    public void SetProgress(int value)
    {
        SetProgressText(value);
        _layout.SetProgress(value);
    }

    public void NotifyProgress(int value) => Object.Promise(NotifyProgressAsync, value);

    public async Promise NotifyProgressAsync(int value)
    {
        SetProgressText(value);
        SetVisible(true);
        await Timeline.Delay(_showDelay);
        SetProgress(value);
        _audioFxService.PlayProgress();
        await Timeline.Delay(_notifyTimeout);
        SetVisible(false);
    }
}
