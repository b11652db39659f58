using Velko.SoundSystem;

namespace CoreUtils.Stupid;

/// <summary>Plays sounds by their names, as clips of animators call it.</summary>
public class AudioModelPlayer : Component
{
    [FromScene] public List<AudioModel> audios = [];
    [Inject] private ISoundController _soundController;

    public void PlayAudio(string audioName)
    {
        if (Find(audioName) is { } audio)
            _soundController.Play(audio);
    }

    public void StopAudio(string audioName)
    {
        if (Find(audioName) is { } audio)
            _soundController.Stop(audio);
    }

    private AudioModel? Find(string audioName) => audios.Find(audio => audio.AssetName == audioName);
}
