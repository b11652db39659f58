namespace Velko.SoundSystem;

/// <summary>Sounds that overlap, each on a speaker of its own.</summary>
public class AudioPoolChannel : AudioChannelBase
{
    [FromScene] public Speaker audioSourcePrefab;
    [FromScene] public float fadeDuration = 1;
    private readonly List<Speaker> _freeSources = [];
    private readonly List<Speaker> _activeSources = [];

    public override void Play(AudioModel audioModel)
    {
        var source = _freeSources.FirstOrDefault() ?? SceneObject.Copy(audioSourcePrefab, Object);
        _freeSources.Remove(source);
        source.Group = output;
        source.Sound = audioModel.clip;
        source.Volume = audioModel.volume;
        source.Loop = audioModel.isLoop;
        source.Play();
        _activeSources.Add(source);
    }

    protected override void OnStop(AudioModel audioModel)
    {
        foreach (var source in _activeSources.Where(source => source.Sound == audioModel.clip).ToArray())
        {
            _activeSources.Remove(source);
            Tween.Line().Then(source.FadeVolume(0, fadeDuration)).Call(() => Free(source));
        }
    }

    protected override void OnStopAll()
    {
        for (int i = _activeSources.Count - 1; i >= 0; i--)
            Free(_activeSources[i]);
        _activeSources.Clear();
    }

    protected override void OnFrame()
    {
        for (int i = _activeSources.Count - 1; i >= 0; i--)
            if (!_activeSources[i].IsPlaying)
            {
                Free(_activeSources[i]);
                _activeSources.RemoveAt(i);
            }
    }

    private void Free(Speaker source)
    {
        source.Stop();
        source.Sound = null;
        _freeSources.Add(source);
    }
}
