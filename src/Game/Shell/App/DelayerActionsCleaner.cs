using MetaGame;
using Utils.Movers.Core.LerpMove;
using Utils.Timeline;
using Velko.LoadSystem;

namespace Zuraverov.Common;

/// <summary>No delayed action and no move of the old scene reaches the next one.</summary>
public sealed class DelayerActionsCleaner : Component, IInitialize
{
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private LoadControllerBase _loadController;

    public void Initialize()
    {
        _scenesSwitcher.startLoadScene += OnLoadStart;
        _loadController.onLoadStart += OnLoadStart;
    }

    private static void OnLoadStart()
    {
        ActionsTimeline.Clear();
        LerpMover.Clear();
    }
}
