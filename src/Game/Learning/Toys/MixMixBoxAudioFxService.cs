using Quarn.Audio;

namespace RodIroze.Games.MixMixBox;

public sealed class MixMixBoxAudioFxService : Component
{
    [FromScene] private Sound _correctSound;
    [FromScene] private Sound _wrongSound;
    [FromScene] private Sound _finishSound;
    [FromScene] private Sound _appearSound;
    [FromScene] private Sound? _trainAppearSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlayAppearSound() => _quarnAudio.PlayFx(_appearSound);

    public void PlayTrainAppearSound() => _quarnAudio.PlayFx(_trainAppearSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);
}
