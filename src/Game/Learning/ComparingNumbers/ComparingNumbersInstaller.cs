using Metagame.Audio;
using Quarn.Patterns.EventBus;
using RodIroze.Games.ComparingNumbers.Fishes;

namespace RodIroze.Games.ComparingNumbers;

public sealed class ComparingNumbersInstaller : Installer
{
    [FromScene] private FishSpawner _fishSpawner;
    [FromScene] private FishFactory _fishFactory;
    [FromScene] private SignController _signController;
    [FromScene] private TargetSetuper _targetSetuper;
    [FromScene] private ComparingNumbersTaskBuilder _taskBuilder;
    [FromScene] private AudioSeaFxService _audioSeaFxService;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new ComparingNumbersTask());
    }
}
