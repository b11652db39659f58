using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.StickerBook;

public sealed class StickerBookInstaller : Installer
{
    [FromScene] private StickerBookFx _stickerBookFx;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        Bind(_stickerBookFx);
    }
}
