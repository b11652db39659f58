using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Hide;

public abstract class HideScenarioInstaller<TTaskBuilder> : Installer where TTaskBuilder : Component
{
    [FromScene] private AreaRaycaster _raycaster;
    [FromScene] private FireflyManager _fireflyManager;
    [FromScene] private Jar _jar;
    [FromScene] private HideAudioFxService _audioFx;
    [FromScene] private TTaskBuilder _hideTaskBuilder;
    [FromScene] private HideSequencesConfig _config;
    [FromScene] private AudioMapService _audioMapService;

    public override void InstallBindings()
    {
        Bind(new EventBus());
        Bind(_raycaster);
        Bind(_fireflyManager);
        Bind(_jar);
        Bind(_audioFx);
        Bind(_hideTaskBuilder);
        Bind(new HideTask());
        Bind(_config);
        Bind(_audioMapService);
    }
}
