using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>Sounds whenever its object appears.</summary>
public class QuarnAudioFxTrigger : Component
{
    [FromScene] private Sound? _clip;
    [Inject] private QuarnAudio _quarnAudio;

    protected override void OnEnabled() => _quarnAudio.PlayFx(_clip);
}
