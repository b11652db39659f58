namespace MetaGame.Tutorials;

/// <summary>What a menu needs to show by itself how it is used.</summary>
public sealed class FirstLaunchTutorialInstaller : Installer
{
    [FromScene] private string _tutorialCameraTag = "TutorialCamera";
    [FromScene] private string _mainCameraTag = "MainCamera";
    [FromScene] private float _tutorialPlaneDistance = 10;
    [FromScene] private AutoTapHandFactory _autoTapTutorialHandFactory;
    [FromScene] private TutorialBlackout _tutorialBlackout;

    public override void InstallBindings()
    {
        Bind(new TutorialCamera(Scenes.Tagged<Camera>(_tutorialCameraTag)!, _tutorialPlaneDistance));
        Bind(new MainCamera(Scenes.Tagged<Camera>(_mainCameraTag)!));
        Bind(_autoTapTutorialHandFactory);
        Bind(_tutorialBlackout);
    }
}
