using Velko.Asyncs.Internal;

namespace Velko.Asyncs;

public static class AudioExtensions
{
    /// <summary>Plays a sound on top of what the speaker plays, and is complete when the speaker is silent. Ending it stops the speaker.</summary>
    public static AsyncState PlayOneShotAsync(this Speaker source, Sound clip, float volume = 1) =>
        Planner.Chain().AddFunc(() =>
        {
            source.PlayOnce(clip, volume);
            return new AsyncStateAudioSource(source);
        });
}
