using MiniGames.Core;
using MiniGames.UI;
using Utils.Motions.Core.DragDrop.Snapping.UpdateService;
using Zuraverov.Tutorials.Finger;

namespace MiniGames.Installers;

/// <summary>What every part of a mini game may ask for.</summary>
public class MiniGameInstaller : Installer
{
    [FromScene] private GameScenarioExecutor scenarioExecutor;

    /// <summary>For games in which things are put into their places.</summary>
    [FromScene] private SnappingUpdateService? snappingUpdateService;
    [FromScene] private MiniGameProgress? progress;
    [FromScene] private VirtualFinger virtualFinger;

    public override void InstallBindings()
    {
        Bind(scenarioExecutor);
        Bind(snappingUpdateService);
        Bind(progress);
        Bind(virtualFinger);
    }
}
