namespace Quarn.Core.Web;

public class QuarnWebClientResponse<TResponseData>(
    QuarnWebClientResponseStatus status, string? data, TResponseData? parsedData, string? error, HttpCodes httpCode)
    : QuarnWebClientResponse(status, data, error, httpCode)
{
    public TResponseData? ParsedData { get; } = parsedData;
}
