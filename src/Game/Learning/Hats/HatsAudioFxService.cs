using Quarn.Audio;

namespace RodIroze.Games.Hats;

public sealed class HatsAudioFxService : Component
{
    [FromScene] private Sound _correctSound;
    [FromScene] private Sound _wrongSound;
    [FromScene] private Sound _finishSound;
    [FromScene] private Sound _hatPlacementSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);

    public void PlayHatPlacementSound() => _quarnAudio.PlayFx(_hatPlacementSound);
}
