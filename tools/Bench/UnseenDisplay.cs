using System.Diagnostics;

namespace Bench;

/// <summary>A display that nobody looks at, with a number that was free, for as long as it is needed.</summary>
internal sealed class UnseenDisplay : IDisposable
{
    private readonly Process _server;

    public UnseenDisplay()
    {
        _server = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x720x24") { RedirectStandardOutput = true })!;
        Name = ":" + _server.StandardOutput.ReadLine();
    }

    public string Name { get; }

    public void Dispose()
    {
        _server.Kill();
        _server.Dispose();
    }
}
