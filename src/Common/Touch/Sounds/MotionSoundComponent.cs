using Velko.SoundSystem;

namespace Utils.Motions.Components;

/// <summary>A set of sounds that many things share.</summary>
public abstract class MotionSoundComponent : Asset, ISoundControllerInject
{
    private ISoundController? _soundController;

    public void Inject(ISoundController? soundController) => _soundController = soundController;

    protected void PlaySound(AudioModel? audio)
    {
        if (audio != null)
            _soundController?.Play(audio);
    }

    protected void StopSound(AudioModel? audio)
    {
        if (audio != null)
            _soundController?.Stop(audio);
    }
}

public interface ISoundControllerInject
{
    void Inject(ISoundController? soundController);
}
