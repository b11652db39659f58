using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Puzzle;

public sealed class PuzzleMenuInstaller : Installer
{
    [FromScene] private PuzzleDifficultyButtons _puzzleDifficultyButtons;
    [FromScene] private PuzzleAudioFxService _audioService;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
