using Quarn.Audio;

namespace RodIroze.Games.Hide;

/// <summary>The sounds of the fireflies.</summary>
public sealed class HideAudioFxService : Component
{
    [FromScene] private Sound? _correctSound;
    [FromScene] private Sound? _wrongSound;
    [FromScene] private Sound? _finishSound;
    [FromScene] private Sound? _showSound;
    [FromScene] private Sound? _hideSound;
    [FromScene] private Sound? _shuffleSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlayCorrectSound() => _quarnAudio.PlayFx(_correctSound);

    public void PlayWrongSound() => _quarnAudio.PlayFx(_wrongSound);

    public void PlayFinishSound() => _quarnAudio.PlayFx(_finishSound);

    public void PlayShowSound() => _quarnAudio.PlayFx(_showSound);

    public void PlayHideSound() => _quarnAudio.PlayFx(_hideSound);

    public void PlayShuffleSound() => _quarnAudio.PlayFx(_shuffleSound);
}
