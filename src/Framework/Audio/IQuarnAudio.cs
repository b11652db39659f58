using Quarn.Core.Asyncs;

namespace Quarn.Audio;

public interface IQuarnAudio
{
    void Play(AudioInfo audioInfo);

    Promise PlayAsync(AudioInfo audioInfo);

    void Stop(AudioInfo audioInfo);
}
