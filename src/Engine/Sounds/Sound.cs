using System.Buffers;
using System.Buffers.Binary;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>A sound file. It is read on another thread, at the latest when it is first played.</summary>
public class Sound : Asset
{
    // Larger ones are music: its samples are kept only while it plays.
    private const int KeptBytes = 100_000;
    // In bytes, as the format has it.
    private const int FirstPage = 58, RatePlace = 40, EndPlace = 6, LongestPage = 65_307;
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
            using var file = File.OpenHandle(_file);
            return SecondsOf(file);
        }
        catch (Exception error)
        {
            Log.Error(error, this);
            return 0;
        }
    }

    // The first page tells how many values a second has, the last one how many there are. A reader would prepare to decode all that is between them, too.
    private static float SecondsOf(SafeFileHandle file)
    {
        byte[] page = ArrayPool<byte>.Shared.Rent(LongestPage);
        try
        {
            int count = RandomAccess.Read(file, page.AsSpan(0, FirstPage), 0);
            if (count < FirstPage || !page.AsSpan(0, count).StartsWith("OggS"u8))
                throw new InvalidDataException("This is no sound file");
            int rate = BinaryPrimitives.ReadInt32LittleEndian(page.AsSpan(RatePlace));
            count = RandomAccess.Read(file, page.AsSpan(0, LongestPage), Math.Max(0, RandomAccess.GetLength(file) - LongestPage));
            int last = page.AsSpan(0, count).LastIndexOf("OggS"u8);
            return BinaryPrimitives.ReadInt64LittleEndian(page.AsSpan(last + EndPlace)) / (float)rate;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(page);
        }
    }
}
