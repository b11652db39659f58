using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>The sounds of the pairs game.</summary>
public class FindTheSameAudioFxService : Component
{
    [FromScene] private Sound? _tapSound;
    [FromScene] private Sound? _correctSound;
    [FromScene] private Sound? _wrongSound;
    [FromScene] private Sound? _finishSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayTapSound() => _quarnAudio.PlayFx(_tapSound);

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);
}
