using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.PhotoPuzzle;

public sealed class PhotoPuzzleInstaller : Installer
{
    [FromScene] private SlotsController _slotsController;
    [FromScene] private PhotoCloud _photoCloud;
    [FromScene] private AudioPhotoFxService _audioService;
    [FromScene] private PuzzleBug _bug;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
