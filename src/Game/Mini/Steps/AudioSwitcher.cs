using Velko.SoundSystem;

namespace MiniGames.Core;

/// <summary>One music fades out while the next fades in.</summary>
public sealed class AudioSwitcher
{
    [FromScene] private Speaker? prevTrack;
    [FromScene] private Speaker? nextTrack;
    [FromScene] private float audioFadeDuration = 0.25f;

    public void Switch()
    {
        if (prevTrack != null)
            prevTrack.FadeVolume(0, audioFadeDuration);
        if (nextTrack == null)
            return;
        nextTrack.Volume = 0;
        nextTrack.Play();
        nextTrack.FadeVolume(1, audioFadeDuration);
    }
}
