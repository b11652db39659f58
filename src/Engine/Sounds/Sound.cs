using NVorbis;

namespace Engine;

/// <summary>A sound file. It is read on another thread, at the latest when it is first played.</summary>
public class Sound : Asset
{
    // Larger ones are music: its samples are kept only while it plays.
    private const int KeptBytes = 100_000;
    private readonly string _file;
    private readonly bool _isKept;
    private readonly WeakReference<Task<Samples>> _read = new(null!);
    private Task<Samples>? _kept;
    private float? _seconds;

    static Sound() => Assets.Reader((name, folder) => Assets.File(name, folder, ".ogg") is { } file ? new Sound(file) : null);

    internal Sound(string file)
    {
        _file = file;
        _isKept = new FileInfo(file).Length < KeptBytes;
    }

    public float Seconds => _seconds ??= _read.TryGetTarget(out var read) && read.IsCompletedSuccessfully ? read.Result.Seconds : SecondsOfFile();

    /// <summary>Begins to read, so that the first play starts at once.</summary>
    public void Prepare() => Read();

    internal Task<Samples> Read()
    {
        if (_read.TryGetTarget(out var read))
            return read;
        read = Task.Run(() => Samples.Read(_file));
        _read.SetTarget(read);
        if (_isKept)
            _kept = read;
        return read;
    }

    private float SecondsOfFile()
    {
        try
        {
            using var reader = new VorbisReader(_file);
            return reader.TotalSamples / (float)reader.SampleRate;
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            return 0;
        }
    }
}
