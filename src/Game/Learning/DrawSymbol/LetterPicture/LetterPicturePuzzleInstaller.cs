using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.DrawSymbol;

public sealed class LetterPicturePuzzleInstaller : Installer
{
    [FromScene] private SymbolsConfig _symbolsConfig;
    [FromScene] private AudioMapService _audioMapService;
    [FromScene] private DrawSymbolGameSoundsSet _soundsSet;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
