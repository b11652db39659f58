namespace Quarn.Download;

public enum LoadingAssetsStatus { None, Ok, UpdateApp, Error, NoInternet }

/// <summary>How fetching packages has ended.</summary>
public sealed class LoadingAssetsResponse
{
    public LoadingAssetsResponse(LoadingAssetsStatus status) : this(status, status.ToString()) { }

    public LoadingAssetsResponse(LoadingAssetsStatus status, string error) => (this.status, responseStatusString) = (status, error);

    public LoadingAssetsResponse(LoadingAssetsStatus status, DownloadManifest manifest) : this(status) => this.manifest = manifest;

    public LoadingAssetsStatus status { get; }

    /// <summary>What describes the packages on this device from now on; empty after a failure.</summary>
    public DownloadManifest manifest { get; } = new();

    /// <summary>The status, or what went wrong.</summary>
    public string responseStatusString { get; }
}
