using Quarn.Core.Asyncs;
using Velko.SoundSystem;

namespace Metagame.Music;

public class StopMusicAsyncAction(Speaker audioSource, float fadeDuration) : MusicAsyncAction
{
    protected override async Promise OnInvoke()
    {
        if (audioSource.Sound == null)
            return;
        await audioSource.FadeVolume(0, fadeDuration).ToPromise();
        audioSource.Stop();
        audioSource.Sound = null;
    }
}
