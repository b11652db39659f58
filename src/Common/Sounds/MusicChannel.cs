namespace Velko.SoundSystem;

/// <summary>One sound at a time; the next fades in after the last has faded out.</summary>
public class MusicChannel : AudioChannelBase
{
    [FromScene] public Speaker audioSource;
    [FromScene] public float fadeVolumeDuration = 0.2f;

    public override void Play(AudioModel audioModel)
    {
        var line = Tween.Line();
        if (audioSource.IsPlaying)
            FadeOut(line);
        line.Call(() =>
        {
            audioSource.Sound = audioModel.clip;
            audioSource.Volume = 0;
            audioSource.Play();
        });
        line.Then(audioSource.FadeVolume(audioModel.volume, fadeVolumeDuration));
    }

    protected override void OnStop(AudioModel audioModel) => FadeOut(Tween.Line());

    protected override void OnStopAll()
    {
        if (audioSource.IsPlaying)
            Silence();
    }

    private void FadeOut(Tween line) => line.Then(audioSource.FadeVolume(0, fadeVolumeDuration)).Call(Silence);

    private void Silence()
    {
        audioSource.Stop();
        audioSource.Sound = null;
    }
}
