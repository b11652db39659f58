namespace Velko.SoundSystem;

/// <summary>Hands each sound to the channel of its group.</summary>
public class SoundController : Component, ISoundController
{
    [FromScene] public Mixer masterMixer;
    [FromScene] public SoundGroup? mainChannel;
    [FromScene] public List<AudioChannelBase> channels = [];
    [FromScene] public float fadeDuration = 0.2f;
    [FromScene] private string _masterVolumeParam = "VolumeMaster";
    [FromScene] private string _mainChannelVolumeParam = "VolumeMainChannel";

    public float volume
    {
        get => masterMixer.Get(_mainChannelVolumeParam, out float decibels) ? VolumeInfo.ConvertDecibelsToVolume(decibels) : 0;
        set => masterMixer.Set(_mainChannelVolumeParam, VolumeInfo.ConvertVolumeTodB(value));
    }

    public virtual void Play(AudioModel? audioModel)
    {
        if (audioModel != null)
            Channel(audioModel)?.Play(audioModel);
    }

    public virtual void Stop(AudioModel audioModel) => Channel(audioModel)?.Stop(audioModel);

    /// <summary>Fades out, ends what may be ended, and is as loud as ever afterwards.</summary>
    public virtual void StopAll() => Tween.Line()
        .Then(Tween.Float(() => volume, value => volume = value, 0, fadeDuration))
        .Call(() =>
        {
            foreach (var channel in channels)
                channel.StopAll();
            volume = 1;
        });

    public virtual void Mute() => masterMixer.Set(_masterVolumeParam, VolumeInfo.MinDecibels);

    public virtual void Unmute() => masterMixer.Set(_masterVolumeParam, VolumeInfo.NormalDecibels);

    private AudioChannelBase? Channel(AudioModel audioModel) => channels.Find(channel => channel.output == audioModel.output);
}
