using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>The sounds of the sock row.</summary>
public class SequenceAudioFxService : Component
{
    [FromScene] private Sound? _correctSound;
    [FromScene] private Sound? _wrongSound;
    [FromScene] private Sound? _sockSound;
    [FromScene] private Sound? _sequenceSound;
    [FromScene] private Sound? _finishSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlaySockSound() => _quarnAudio.PlayFx(_sockSound);

    public void PlaySequenceSound() => _quarnAudio.PlayFx(_sequenceSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);
}
