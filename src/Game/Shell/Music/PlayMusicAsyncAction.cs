using Quarn.Core.Asyncs;
using Velko.SoundSystem;

namespace Metagame.Music;

public class PlayMusicAsyncAction(Speaker audioSource, MusicLoadService loadService, string trackId, float fadeDuration) : MusicAsyncAction
{
    protected override async Promise OnInvoke()
    {
        var clip = await loadService.Load(trackId);
        if (clip == null)
            return;
        audioSource.Sound = clip;
        audioSource.Play();
        await audioSource.FadeVolume(1, fadeDuration).ToPromise();
    }
}
