using MiniGames.Installers;

namespace MiniGames.Games.Quarn;

public sealed class QuarnGameInstaller : MiniGameInstaller
{
    [FromScene] private SoundLibrary soundLibrary;
    [FromScene] private QuarnGameController _gameController;
    [FromScene] private ProjectileFactory _projectileFactory;

    public override void InstallBindings()
    {
        base.InstallBindings();
        Bind(new MessageBus());
        Bind(soundLibrary);
        Bind<QuarnSoundController>();
        Bind(_gameController);
        Bind(_projectileFactory);
    }
}
