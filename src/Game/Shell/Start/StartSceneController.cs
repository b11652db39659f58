using MetaGame;
using Metagame.Music;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Utils.Analytics;
using Velko.LoadSystem;

namespace StartScene;

/// <summary>A title screen: a button that leads into the village, or right into a mini game, and the settings. The program itself begins with its logo instead.</summary>
public sealed class StartSceneController : Component
{
    [FromScene] private LayoutRectPointerEvents _playButton;
    [FromScene] private Animator _animator;
    [FromScene] private PromoController _promoController;
    [FromScene] private string _showMenuTrigger = "ShowIntro";
    [FromScene] private string _sceneIdleStateName = "StartSceneIdle";
    [FromScene] private string _outroTrigger = "Play";
    [FromScene] private string _outroStateName = "StartSceneOutro";
    // A mini game; none: the village.
    [FromScene] private string _nextScene = "";
    [FromScene] private LoadingType _loadingType;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private LoadControllerBase _loadController;
    [Inject] private MusicService _musicService;
    [Inject] private MetaGameSettings _metaGameSettings;
    [Inject] private TivvleAnalytics _analytics;
    private bool _isLeft;

    protected override void OnStarted()
    {
        _playButton.Click += _ =>
        {
            if (!_isLeft)
                Object.Promise(PlayAsync);
            _isLeft = true;
        };
        Object.Promise(ShowMenuAsync);
        if (_metaGameSettings.MainManuTrack is { } track)
            _musicService.Play(track);
    }

    private async Promise ShowMenuAsync()
    {
        _animator.Trigger(_showMenuTrigger);
        await _animator.WaitStateAsync(_sceneIdleStateName);
        await _promoController.Setup();
    }

    private async Promise PlayAsync()
    {
        _analytics.PlayButtonClick();
        _promoController.OnSceneEnd();
        _animator.Trigger(_outroTrigger);
        await _animator.WaitStateFinishAsync(_outroStateName);
        _promoController.ActivatePromos();
        if (_nextScene.Length > 0)
            _loadController.LoadScene(_nextScene, _loadingType);
        else
            _scenesSwitcher.RunMainMenu(MainMenuArgs.LaunchArgs);
    }
}
