using Quarn.Core.Asyncs;
using Quarn.Core.Web;

namespace Quarn.Core.CrossPromo;

/// <summary>One file of the news. It is fetched once for everybody, and after a failure only when somebody asks again.</summary>
/// <param name="read">Gives none for a file that is of no use.</param>
public sealed class CrossPromoFileRequest<T>(string url, Func<byte[], T?> read) where T : class
{
    private const int Timeout = 10;

    private readonly List<PromiseCompletionSource<T?>> _waiting = [];
    private T? _data;

    /// <summary>None when it can't be had. At once when it has come before.</summary>
    public Promise<T?> Load()
    {
        var source = new PromiseCompletionSource<T?>();
        if (_data != null)
        {
            source.SetResult(_data);
            return source.promise;
        }
        _waiting.Add(source);
        if (_waiting.Count == 1)
            RunRequest().Forget();
        return source.promise;
    }

    private async Promise RunRequest()
    {
        var response = await new QuarnWebClient(Timeout, null, ContentType.None).RunGetFileRequest(url);
        _data = response.Data is { } file ? Read(file) : null;
        // Whoever is told may ask again at once.
        var waiting = _waiting.ToArray();
        _waiting.Clear();
        foreach (var source in waiting)
            source.SetResult(_data);
    }

    private T? Read(byte[] file)
    {
        try
        {
            return read(file);
        }
        catch (Exception error)
        {
            // Whatever a server sends, nobody may wait for ever.
            Log.Warning($"{url} can't be read: {error.Message}");
            return null;
        }
    }
}
