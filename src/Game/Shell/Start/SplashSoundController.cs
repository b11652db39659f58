using MetaGame;
using Metagame;
using Quarn.Bootstrap;
using Quarn.Core.App;
using Quarn.Core.Asyncs;
using StartScene.Logo;

namespace StartScene;

/// <summary>The first scene: it shows the logo while the program starts up, and then opens the village.</summary>
public sealed class SplashSoundController : Component
{
    [FromScene] private BootstrapLogo _logo;
    [FromScene] private float _logoDuration = 5;
    [FromScene] private float startTimeout = 1;
    [FromScene] private float idleTimeout = 3;
    [FromScene] private float finishTimeout = 1;
    [FromScene] private Speaker music;
    [FromScene] private float volumeMax = 1;
    [FromScene] private float volumeMin = -80;
    [FromScene] private float startFadeDuration = 1;
    [FromScene] private float finishFadeDuration = 3;
    [FromScene] private BuildInfo? buildInfo;
    [FromScene] private Text? buildText;
    [Inject] private SettingsUserObject _settingsUserObject;
    [Inject] private AppUserSave _appUserSave;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private UserSaveService _userSaveService;
    [Inject] private IBootstrapService _bootstrap;

    protected override void OnStarted()
    {
        Log.Info("SplashSoundController.Start");
        _userSaveService.Load();
        _settingsUserObject.Load();
        UpdateBuildText();
        Object.Promise(RunScenario);
        // At once: nothing moves yet that could be seen to halt.
        _scenesSwitcher.PrepareMainMenu();
    }

    public async Promise RunScenario()
    {
        try
        {
            await ShowAsync();
        }
        catch (Exception error)
        {
            // A broken logo or tune must not keep the child from the village.
            Log.Error(error, this);
        }
        LoadNextScene();
    }

    public async Promise LogoScenario()
    {
        _logo.Play();
        await Timeline.Delay(_logoDuration);
        _logo.Hide();
    }

    public void PlayMusic()
    {
        music.Volume = volumeMin;
        Fade(volumeMax, startFadeDuration);
        music.Play();
    }

    public void StopMusic() => Fade(volumeMin, finishFadeDuration);

    public void UpdateBuildText()
    {
        if (buildText != null && buildInfo != null)
            buildText.Value = $"{buildInfo.ConfigurationName} {buildInfo.GetFullVersionName()}";
    }

    public void LoadNextScene()
    {
        var args = _appUserSave.userData.IsFirstLaunch ? MainMenuArgs.FirstLaunchArgs : MainMenuArgs.LaunchArgs;
        if (_appUserSave.userData.IsFirstLaunch)
            _appUserSave.FirstLaunchTime = DateTime.Now;
        _appUserSave.userData.IsFirstLaunch = false;
        _appUserSave.Save();
        _scenesSwitcher.RunMainMenu(args);
    }

    private async Promise ShowAsync()
    {
        await LogoScenario();
        await Timeline.Delay(startTimeout);
        UpdateBuildText();
        PlayMusic();
        await Timeline.Delay(idleTimeout);
        await _bootstrap.WaitInitialize();
        UpdateBuildText();
        StopMusic();
        await Timeline.Delay(finishTimeout);
    }

    private void Fade(float volume, float seconds) => Tween.Float(() => music.Volume, value => music.Volume = value, volume, seconds);
}
