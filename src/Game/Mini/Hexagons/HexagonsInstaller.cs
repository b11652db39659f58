using MiniGames.Installers;

namespace MiniGames.Games.Hexagons;

public sealed class HexagonsInstaller : MiniGameInstaller
{
    [FromScene] private HexagonsConfigsProvider _configsProvider;

    public override void InstallBindings()
    {
        base.InstallBindings();
        _configsProvider.Initialize();
        Bind(_configsProvider);
    }
}
