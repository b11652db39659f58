using System.Text;
using Quarn.Core.Asyncs;
using static Quarn.Core.Web.QuarnWebClientResponseStatus;

namespace Quarn.Core.Web;

/// <summary>Sends requests and always comes back with a response, never with an error.</summary>
public class QuarnWebClient(int requestTimeout, QuarnWebAuth? auth, ContentType contentType)
{
    public Promise<QuarnWebClientResponse> RunGetRequest(string url) => RunRequest(url, "GET", null);

    public Promise<QuarnWebClientFileResponse> RunGetFileRequest(string url) => RunFileRequest(url, "GET", null);

    public async Promise<QuarnWebClientResponse> RunRequest(string url, string method, string? requestBody)
    {
        try
        {
            var answer = await SendAsync(url, method, requestBody);
            var code = answer.Code == 0 ? HttpCodes.Unknown : (HttpCodes)answer.Code;
            return answer.Result == WebResult.Success
                ? new QuarnWebClientResponse(Success, answer.Text, null, code)
                : new QuarnWebClientResponse((QuarnWebClientResponseStatus)answer.Result, null, answer.Error, code);
        }
        catch (Exception error)
        {
            return new QuarnWebClientResponse(ClientException, null, error.Message);
        }
    }

    public async Promise<QuarnWebClientFileResponse> RunFileRequest(string url, string method, string? requestBody)
    {
        try
        {
            var answer = await SendAsync(url, method, requestBody);
            return answer.Result == WebResult.Success
                ? new QuarnWebClientFileResponse(Success, answer.Bytes, null)
                : new QuarnWebClientFileResponse((QuarnWebClientResponseStatus)answer.Result, null, answer.Error);
        }
        catch (Exception error)
        {
            return new QuarnWebClientFileResponse(ClientException, null, error.Message);
        }
    }

    private async Promise<WebAnswer> SendAsync(string url, string method, string? requestBody)
    {
        var call = new WebCall(new Uri(url).AbsoluteUri, method) { Seconds = requestTimeout };
        if (requestBody != null)
            call.Body = Encoding.UTF8.GetBytes(requestBody);
        auth?.Apply(call);
        if (requestBody != null)
            call.Headers["Content-Type"] = ContentTypeConverter.ContentTypeToString(contentType);
        call.Headers["Accept"] = "*/*";
        var operation = call.Send();
        await operation.ToPromise();
        Log.Info($"request.result = {(QuarnWebClientResponseStatus)operation.Result!.Result}");
        Log.Info($"request.error = {operation.Result.Error}");
        return operation.Result;
    }
}
