namespace Quarn.Download;

public enum DownloadResponseStatus { None, Ok, NetworkError, HttpError }

/// <summary>What a server has answered.</summary>
public sealed record DownloadResponse<T>(T value, DownloadResponseStatus status, string error, long responseCode)
{
    public DownloadResponse(T value, WebAnswer answer)
        : this(value, answer.Code >= 400 ? DownloadResponseStatus.HttpError : answer.Result == WebResult.Success ? DownloadResponseStatus.Ok : DownloadResponseStatus.NetworkError,
            answer.Error, answer.Code)
    {
    }

    public DownloadResponse<R> Proxy<R>(R other) => new(other, status, error, responseCode);
}
