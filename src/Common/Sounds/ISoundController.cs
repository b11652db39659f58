namespace Velko.SoundSystem;

public interface ISoundController
{
    void Play(AudioModel? audioModel);

    void Stop(AudioModel audioModel);

    void StopAll();

    void Mute();

    void Unmute();
}
