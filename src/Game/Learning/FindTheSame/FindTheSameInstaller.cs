using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.FindTheSame;

public sealed class FindTheSameInstaller : Installer
{
    [FromScene] private SocksPool _socksPool;
    [FromScene] private SockBasket _sockBasket;
    [FromScene] private FindTheSameLayoutAnimations _layout;
    [FromScene] private FindTheSameTaskBuilder _taskBuilder;
    [FromScene] private AreaRaycaster _raycaster;
    [FromScene] private FindTheSameAudioFxService _audioService;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new FindTheSameTask());
    }
}
