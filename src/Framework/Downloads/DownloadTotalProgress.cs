namespace Quarn.Download;

/// <summary>How far fetching has come: the present file, and all together.</summary>
public readonly record struct ProgressArgs(string currentFile, long currentBytesLoaded, long currentBytesLength, long totalBytesLoaded, long totalBytesLength)
{
    public void Log() => Engine.Log.Info($"{currentFile} : {currentBytesLoaded} / {currentBytesLength}");
}

/// <summary>Adds up what has come of several files.</summary>
public sealed class DownloadTotalProgress(IEnumerable<DownloadFileInfo> files)
{
    private readonly Dictionary<string, long> _sizes = files.ToDictionary(file => file.name, file => file.size);
    private readonly Dictionary<string, long> _loaded = [];

    public event Action<ProgressArgs>? progress;

    /// <summary>Negative when a file begins anew.</summary>
    public void BytesLoaded(string file, long count)
    {
        if (!_sizes.TryGetValue(file, out long size))
            return;
        _loaded[file] = _loaded.GetValueOrDefault(file) + count;
        progress?.Invoke(new ProgressArgs(file, _loaded[file], size, GetTotalBytesLoaded(), GetTotalBytesLength()));
    }

    public long GetTotalBytesLoaded() => _loaded.Values.Sum();

    public long GetTotalBytesLength() => _sizes.Values.Sum();
}
