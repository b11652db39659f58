using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Puzzle;

public sealed class PuzzleInstaller : Installer
{
    [FromScene] private PuzzleLayoutController _layoutController;
    [FromScene] private AreaRaycaster _raycaster;
    [FromScene] private PuzzleAudioFxService _audioService;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
