using MiniGames.Core;
using MiniGames.UI;
using Zuraverov.Tutorials.Finger;

namespace MiniGames.Installers;

/// <summary>What every part of a mini game may ask for.</summary>
public class MiniGameInstaller : Installer
{
    [FromScene] private GameScenarioExecutor scenarioExecutor;
    [FromScene] private MiniGameProgress progress;
    [FromScene] private VirtualFinger virtualFinger;

    public override void InstallBindings()
    {
        Bind(scenarioExecutor);
        Bind(progress);
        Bind(virtualFinger);
    }
}
