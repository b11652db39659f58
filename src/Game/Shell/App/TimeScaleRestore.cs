using MetaGame;

namespace ScenesLoading;

/// <summary>Every scene begins at normal speed.</summary>
public sealed class TimeScaleRestore : Component, IInitialize
{
    [Inject] private ScenesSwitcher _scenesSwitcher;

    public void Initialize() => _scenesSwitcher.startLoadScene += () => Clock.Scale = 1;
}
