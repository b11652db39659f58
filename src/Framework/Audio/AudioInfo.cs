namespace Quarn.Audio;

/// <summary>How one sound is played: its clip, volume, channel and whether it repeats.</summary>
public class AudioInfo
{
    [FromScene] private Sound? _clip;
    [FromScene] private float _volume = 1;
    [FromScene] private SoundGroup? _output;
    [FromScene] private bool _isLoop;

    public AudioInfo() { }

    public AudioInfo(AudioConfig config)
    {
        _clip = config.clip;
        _volume = config.volume;
        _output = config.output;
        _isLoop = config.isLoop;
    }

    public Sound? clip => _clip;

    public static void SetupAudioSource(Speaker source, Sound clip, SoundGroup? output, SoundGroup? defaultOutput)
    {
        source.Volume = 1;
        source.Loop = false;
        source.Sound = clip;
        source.Group = output != null ? output : defaultOutput;
    }

    public SoundGroup? GetOutput(SoundGroup? defaultOutput) => _output != null ? _output : defaultOutput;

    public void SetupAudioSource(Speaker source, SoundGroup? defaultOutput)
    {
        source.Volume = _volume;
        source.Loop = _isLoop;
        source.Sound = _clip;
        source.Group = GetOutput(defaultOutput);
    }

    public void ApplyShot(Speaker source)
    {
        if (_clip != null)
            source.PlayOnce(_clip, _volume);
    }

    public bool IsEqual(AudioInfo other) => _output == other._output && _clip == other._clip;
}
