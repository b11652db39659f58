using Configs;
using Quarn.Core.CrossPromo;
using ScenesLoading;
using Utils.Analytics;
using Utils.UI;
using Zuraverov.Common;

namespace Installers;

/// <summary>The services that do not know the menu.</summary>
public sealed class RootInstaller : Installer
{
    [FromScene] private GameConfig _gameConfig;
    [FromScene] private Messages _messages;
    [FromScene] private DelayerActionsCleaner _delayerActionsCleaner;
    [FromScene] private TimeScaleRestore _timeScaleRestore;
    [FromScene] private TivvleAnalytics _analytics;

    public override void InstallBindings()
    {
        Loop.FrameRate = 60;
        Loop.KeepAwake = true;

        Bind(_gameConfig);
        Bind(_messages);
        Bind(_timeScaleRestore);
        Bind(_delayerActionsCleaner);
        Bind(_analytics);
        Bind<ICrossPromoService, CrossPromoService>();
    }
}
