namespace Quarn.Core.Web;

public class QuarnWebClientFileResponse(QuarnWebClientResponseStatus status, byte[]? data, string? error)
{
    public QuarnWebClientResponseStatus Status { get; } = status;

    public byte[]? Data { get; } = data;

    public string? Error { get; } = error;
}
