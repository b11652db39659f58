using System.Text.Json;

namespace Quarn.Core.Web;

public class QuarnWebClientResponse(QuarnWebClientResponseStatus status, string? data, string? error, HttpCodes httpCode = HttpCodes.Unknown)
{
    public QuarnWebClientResponseStatus Status { get; } = status;

    public string? Data { get; } = data;

    public string? Error { get; } = error;

    public HttpCodes HttpCode { get; } = httpCode;

    /// <summary>The answer as a record. Whatever went wrong before or now, the status is ClientException then.</summary>
    public QuarnWebClientResponse<TResponseData> Parse<TResponseData>() where TResponseData : class, new()
    {
        string? error = Error;
        if (Status == QuarnWebClientResponseStatus.Success)
        {
            try
            {
                // It would leave the record as it is, and the last good answer would be lost.
                if (string.IsNullOrWhiteSpace(Data))
                    throw new JsonException("The answer is empty");
                var parsed = new TResponseData();
                Json.Read(Data, parsed);
                return new(Status, Data, parsed, Error, HttpCode);
            }
            catch (Exception exception)
            {
                error = exception.Message;
            }
        }
        return new(QuarnWebClientResponseStatus.ClientException, Data, null, error, HttpCode);
    }
}
