using System.ComponentModel;
using System.Diagnostics;

namespace Bench;

/// <summary>A display that nobody looks at, with a number that was free, for as long as it is needed.</summary>
internal sealed class UnseenDisplay : IDisposable
{
    private readonly Process _server;

    private UnseenDisplay(Process server) => (_server, Name) = (server, ":" + server.StandardOutput.ReadLine());

    public string Name { get; }

    /// <summary>None where `xvfb` isn't installed.</summary>
    public static UnseenDisplay? Open()
    {
        try
        {
            return new UnseenDisplay(Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1280x720x24") { RedirectStandardOutput = true })!);
        }
        catch (Win32Exception)
        {
            return null;
        }
    }

    public void Dispose()
    {
        _server.Kill();
        _server.Dispose();
    }
}
