using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Tests;

/// <summary>A mail server on this machine. It takes letters only over an encrypted connection and after a login.</summary>
internal sealed class MailServer : IDisposable
{
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly X509Certificate2 _certificate;

    public MailServer()
    {
        using var key = RSA.Create(2048);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1);
        using var made = request.CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1));
        _certificate = X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pfx), null);
        _listener.Start();
        Task.Run(Serve);
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public string Password { get; set; } = "secret";

    /// <summary>As they came, headers and all.</summary>
    public List<string> Letters { get; } = [];

    public bool IsOurs(X509Certificate? certificate) => certificate?.GetCertHashString() == _certificate.GetCertHashString();

    public void Dispose()
    {
        _listener.Dispose();
        _certificate.Dispose();
    }

    private async Task Serve()
    {
        try
        {
            while (true)
            {
                using var client = await _listener.AcceptTcpClientAsync();
                await Task.Run(() => Talk(client.GetStream()));
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // Closed.
        }
    }

    private void Talk(Stream stream)
    {
        try
        {
            Write(stream, "220 ready");
            if (Answer(stream, isSafe: false))
            {
                using var safe = new SslStream(stream);
                safe.AuthenticateAsServer(_certificate);
                Answer(safe, isSafe: true);
            }
        }
        catch (Exception error) when (error is IOException or System.Security.Authentication.AuthenticationException)
        {
            // The other side has left.
        }
    }

    /// <returns>Whether the talk goes on encrypted.</returns>
    private bool Answer(Stream stream, bool isSafe)
    {
        bool isKnown = false;
        while (ReadLine(stream) is { } line)
        {
            switch (line.Split(' ')[0].ToUpperInvariant())
            {
                case "EHLO":
                    Write(stream, isSafe ? "250-localhost\r\n250 AUTH PLAIN" : "250-localhost\r\n250 STARTTLS");
                    break;
                case "STARTTLS":
                    Write(stream, "220 go on");
                    return true;
                case "AUTH":
                    isKnown = isSafe && Encoding.UTF8.GetString(Convert.FromBase64String(line.Split(' ')[2])).EndsWith($"\0game@example.org\0{Password}");
                    Write(stream, isKnown ? "235 welcome" : "535 wrong password");
                    break;
                case "DATA" when isKnown:
                    Write(stream, "354 go on");
                    var letter = new StringBuilder();
                    while (ReadLine(stream) is { } text && text != ".")
                        letter.Append(text).Append('\n');
                    Letters.Add(letter.ToString());
                    Write(stream, "250 taken");
                    break;
                case "QUIT":
                    Write(stream, "221 bye");
                    return false;
                default:
                    Write(stream, isKnown ? "250 fine" : "530 log in first");
                    break;
            }
        }
        return false;
    }

    private static void Write(Stream stream, string line) => stream.Write(Encoding.ASCII.GetBytes(line + "\r\n"));

    private static string? ReadLine(Stream stream)
    {
        var line = new List<byte>();
        for (int next = stream.ReadByte(); next >= 0; next = stream.ReadByte())
        {
            if (next == '\n')
                return Encoding.ASCII.GetString([.. line]).TrimEnd('\r');
            line.Add((byte)next);
        }
        return null;
    }
}
