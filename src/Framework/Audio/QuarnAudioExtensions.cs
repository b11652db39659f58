using Quarn.Core.Asyncs;

namespace Quarn.Audio;

/// <summary>The same with a sound's configuration; a missing one is silent.</summary>
public static class QuarnAudioExtensions
{
    public static void Play(this IQuarnAudio audio, AudioConfig? config)
    {
        if (config != null)
            audio.Play(new AudioInfo(config));
    }

    public static async Promise PlayAsync(this IQuarnAudio audio, AudioConfig? config)
    {
        if (config != null)
            await audio.PlayAsync(new AudioInfo(config));
    }

    public static void Stop(this IQuarnAudio audio, AudioConfig? config)
    {
        if (config != null)
            audio.Stop(new AudioInfo(config));
    }
}
