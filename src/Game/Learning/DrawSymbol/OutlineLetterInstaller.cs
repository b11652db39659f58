using GamesStartScene;
using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.DrawSymbol;

public sealed class OutlineLetterInstaller : Installer
{
    [FromScene] private SymbolsConfig _symbolsConfig;
    [FromScene] private LetterFactory _letterFactory;
    [FromScene] private InteractionService _interactionService;
    [FromScene] private AudioMapService _audioMapService;
    [FromScene] private Animator _animator;
    [FromScene] private DrawSymbolGameSoundsSet _soundsSet;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
