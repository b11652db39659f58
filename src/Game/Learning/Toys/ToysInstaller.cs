using Quarn.Patterns.EventBus;

namespace RodIroze.Games.MixMixBox;

public abstract class ToysInstaller<TManager> : Installer where TManager : Component
{
    [FromScene] private TManager _toyManager;
    [FromScene] private MixMixBoxAudioFxService _audioFxService;
    [FromScene] private AreaRaycaster _raycaster;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new ToyHand());
    }
}
