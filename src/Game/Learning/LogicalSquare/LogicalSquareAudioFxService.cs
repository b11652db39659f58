using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>The sounds of the square game.</summary>
public class LogicalSquareAudioFxService : Component
{
    [FromScene] private Sound? _correctSound;
    [FromScene] private Sound? _wrongSound;
    [FromScene] private Sound? _appearSound;
    [FromScene] private Sound? _buttonAppearSound;
    [FromScene] private Sound? _finishSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlayAppearSound() => _quarnAudio.PlayFx(_appearSound);

    public void PlayButtonAppearSound() => _quarnAudio.PlayFx(_buttonAppearSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);
}
