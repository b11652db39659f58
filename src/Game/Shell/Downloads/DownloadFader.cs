using Metagame.TimeControl;
using Quarn.Core;

namespace Quarn.Download.UI;

/// <summary>Dims the screen behind the dialogs, and stops the game, until the last one who has asked for it lets go.</summary>
public sealed class DownloadFader : Component
{
    [FromScene] private VisibleAnimator _visibleAnimator;
    [FromScene] private bool _pauseGame = true;
    [Inject] private TimeScaleService _timeScaleService;
    private ITimeScale _timeScale;
    private int _count;

    public IDisposable Show()
    {
        if (_count++ == 0)
            SetVisible(true);
        return new Handle(this);
    }

    protected override void OnCreated() => _timeScale = Object.Own(_timeScaleService.CreateTimeScale());

    private void Hide()
    {
        if (--_count == 0 && this != null)
            SetVisible(false);
    }

    private void SetVisible(bool value)
    {
        _visibleAnimator.SetVisible(value);
        if (_pauseGame)
            _timeScale.SetScale(value ? 0 : 1, 0);
    }

    private sealed class Handle(DownloadFader fader) : IDisposable
    {
        private bool _isReleased;

        public void Dispose()
        {
            if (!_isReleased)
                fader.Hide();
            _isReleased = true;
        }
    }
}
