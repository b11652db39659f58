using NVorbis;

namespace Engine;

/// <summary>A sound file. It is read on another thread, at the latest when it is first played.</summary>
public class Sound : Asset
{
    // Longer ones are music: its samples are kept only while it plays.
    private const float KeptSeconds = 10;
    private readonly string _file;
    private readonly Lazy<float> _seconds;
    private readonly WeakReference<Task<Samples>> _read = new(null!);
    private Task<Samples>? _kept;

    static Sound() => Assets.Reader((name, folder) => Assets.File(name, folder, ".ogg") is { } file ? new Sound(file) : null);

    internal Sound(string file)
    {
        _file = file;
        _seconds = new Lazy<float>(() =>
        {
            using var reader = new VorbisReader(_file);
            return reader.TotalSamples / (float)reader.SampleRate;
        });
    }

    public float Seconds => _seconds.Value;

    /// <summary>Begins to read, so that the first play starts at once.</summary>
    public void Prepare() => Read();

    internal Task<Samples> Read()
    {
        if (_read.TryGetTarget(out var read))
            return read;
        read = Task.Run(() => Samples.Read(_file));
        _read.SetTarget(read);
        if (Seconds <= KeptSeconds)
            _kept = read;
        return read;
    }
}
