namespace MetaGame.Tutorials;

/// <summary>What the helping hands of a scene need.</summary>
public sealed class TutorialHandInstaller : Installer
{
    [FromScene] private string _tutorialCameraTag = "TutorialCamera";
    [FromScene] private string _mainCameraTag = "MainCamera";
    [FromScene] private float _tutorialPlaneDistance = 10;
    [FromScene] private DragDropTutorialHandFactory _dropTutorialHandFactory;
    [FromScene] private TapTutorialHandFactory _tapTutorialHandFactory;
    [FromScene] private SplineTutorialHandFactory _splineTutorialHandFactory;
    [FromScene] private TutorialController _tutorialController;
    [FromScene] private TutorialBlackout _blackout;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new TutorialCamera(Scenes.Tagged<Camera>(_tutorialCameraTag)!, _tutorialPlaneDistance));
        Bind(new MainCamera(Scenes.Tagged<Camera>(_mainCameraTag)!));
    }
}
