using MiniGames.Installers;

namespace MiniGames.Games.SpaceShield;

public sealed class QuarnGameInstaller : MiniGameInstaller
{
    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind(new MessageBus());
    }
}
