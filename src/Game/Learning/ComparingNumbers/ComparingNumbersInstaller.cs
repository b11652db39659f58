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
        Bind(new EventBus());
        Bind(new ComparingNumbersTask());
        Bind(_fishSpawner);
        Bind(_fishFactory);
        Bind(_signController);
        Bind(_targetSetuper);
        Bind(_taskBuilder);
        Bind(_audioSeaFxService);
    }
}
