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
        BindFields();
        Bind(new EventBus());
        Bind(new HideTask());
    }
}
