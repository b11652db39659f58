namespace Velko.SoundSystem;

/// <summary>Short sounds that always run to their end.</summary>
public class PlayOneShotChannel : AudioChannelBase
{
    [FromScene] public Speaker audioSource;

    public override void Play(AudioModel audioModel)
    {
        audioSource.Group = output;
        if (audioModel.clip != null)
            audioSource.PlayOnce(audioModel.clip, audioModel.volume);
    }

    protected override void OnStop(AudioModel audioModel) { }

    protected override void OnStopAll() { }
}
