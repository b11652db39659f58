using Quarn.Audio;

namespace Metagame.Audio;

/// <summary>The sounds of the photo strips.</summary>
public class AudioPhotoFxService : Component
{
    [FromScene] private Sound? _swipeSound;
    [FromScene] private Sound? _cloudSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void PlaySwipeSound() => _quarnAudio.PlayFx(_swipeSound);

    public void PlayCloudSound() => _quarnAudio.PlayFx(_cloudSound);
}
