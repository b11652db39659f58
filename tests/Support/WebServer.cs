using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests;

/// <summary>A web server on this machine that gives the same answer to everybody.</summary>
internal sealed class WebServer : IDisposable
{
    private readonly HttpListener _listener = new();

    public WebServer()
    {
        Address = $"http://127.0.0.1:{FreePort()}";
        _listener.Prefixes.Add($"{Address}/");
        _listener.Start();
        Serve();
    }

    public string Address { get; }

    /// <summary>None: an error page.</summary>
    public string? Answer { get; set; } = "";

    /// <summary>The paths that were asked for.</summary>
    public List<string> Requests { get; } = [];

    public void Dispose() => _listener.Close();

    public static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }

    private async void Serve()
    {
        while (_listener.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await _listener.GetContextAsync().ConfigureAwait(false);
            }
            catch (Exception)
            {
                return;
            }
            Requests.Add(context.Request.Url!.AbsolutePath);
            context.Response.StatusCode = Answer == null ? 500 : 200;
            context.Response.Close(Encoding.UTF8.GetBytes(Answer ?? "broken"), willBlock: true);
        }
    }
}
