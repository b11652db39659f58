namespace Quarn.Storage;

/// <summary>A file that one running copy of the game holds. Another copy plays on with what was saved last, and the log tells why saves may fail.</summary>
public sealed class RunningMark : IDisposable
{
    private readonly FileStream? _file;

    public RunningMark()
    {
        try
        {
            Directory.CreateDirectory(Folders.Saves);
            _file = new FileStream(Path.Combine(Folders.Saves, "running"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Another copy of the game is running, or nothing can be saved here: {error.Message}");
        }
    }

    public void Dispose() => _file?.Dispose();
}
