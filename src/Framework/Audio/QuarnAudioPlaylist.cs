using Quarn.Core;
using Quarn.Core.Collections;

namespace Quarn.Audio;

/// <summary>Plays its sounds one after the other, over and over.</summary>
public class QuarnAudioPlaylist : Component
{
    [FromScene] private AudioConfig[] _audioConfigs = [];
    [FromScene] private bool _playOnStart;
    [FromScene] private bool _shuffle;
    private Speaker _audioSource;
    private Queue<AudioConfig>? _playlist;

    public void Play()
    {
        var configs = _audioConfigs.ToArray();
        if (_shuffle)
            configs.Shuffle();
        _playlist = new Queue<AudioConfig>(configs);
    }

    public void Stop()
    {
        _audioSource.Stop();
        _playlist = null;
    }

    protected override void OnCreated()
    {
        _audioSource = this.GetOrAddComponent<Speaker>();
        _audioSource.PlayAtStart = false;
    }

    protected override void OnStarted()
    {
        if (_playOnStart)
            Play();
    }

    protected override void OnFrame()
    {
        if (_audioSource.IsPlaying || _playlist == null || !_playlist.TryDequeue(out var config))
            return;
        _playlist.Enqueue(config);
        new AudioInfo(config).SetupAudioSource(_audioSource, null);
        _audioSource.Loop = false;
        _audioSource.Play();
    }
}
