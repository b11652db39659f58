using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Hats;

public sealed class HatsScenarioInstaller : Installer
{
    [FromScene] private AreaRaycaster _raycaster;
    [FromScene] private HatManager _hatManager;
    [FromScene] private HatsAudioFxService _audioFx;
    [FromScene] private HatsSequencesConfig _config;
    [FromScene] private Spruce _spruce;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
