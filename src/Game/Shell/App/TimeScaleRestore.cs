using MetaGame;
using Velko.LoadSystem;

namespace ScenesLoading;

/// <summary>Every scene begins at normal speed.</summary>
public sealed class TimeScaleRestore : Component, IInitialize
{
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private LoadControllerBase _loadController;

    public void Initialize()
    {
        _scenesSwitcher.startLoadScene += Restore;
        _loadController.onLoadStart += Restore;
        _loadController.onLoadFinished += Restore;
    }

    private static void Restore() => Clock.Scale = 1;
}
