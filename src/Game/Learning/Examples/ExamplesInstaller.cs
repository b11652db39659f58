using Metagame.Audio;
using Quarn.Patterns.EventBus;
using RodIroze.Games.Examples.Flowers;

namespace RodIroze.Games.Examples;

public sealed class ExamplesInstaller : Installer
{
    [FromScene] private ExamplesTaskBuilder _taskBuilder;
    [FromScene] private EquationWindow _equationWindow;
    [FromScene] private EquationAnswers _equationAnswers;
    [FromScene] private FlowersSpawner _flowersSpawner;
    [FromScene] private FlowersFactory _flowersFactory;
    [FromScene] private CountNumbersFactory _countNumbersFactory;
    [FromScene] private SceneAudioFxService _audioFx;
    [FromScene] private ExampleVoice _voice;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new ExamplesTask());
    }
}
