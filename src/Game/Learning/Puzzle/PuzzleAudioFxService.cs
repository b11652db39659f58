using Quarn.Audio;

namespace RodIroze.Games.Puzzle;

public sealed class PuzzleAudioFxService : Component
{
    [FromScene] private Sound? _popupSound;
    [FromScene] private Sound? _clickSound;
    [FromScene] private Sound? _correctSound;
    [FromScene] private Sound? _wrongSound;
    [FromScene] private Sound? _finishSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayPopupSound() => _quarnAudio.PlayFx(_popupSound);

    public void PlayClickSound() => _quarnAudio.PlayFx(_clickSound);

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);
}
