using System.Net;
using News;

// Serves news of invented games to a game on this machine, and the packages in a folder that tools/Packer has filled:
//   dotnet run --project tools/News
//   dotnet run --project tools/News -- server
using var server = Start(8127);
server.Packages = args.FirstOrDefault();
Console.WriteLine($"""
    Write this line into settings.yaml in the folder of the saves, and start the game anew:

        {(server.Packages == null ? "newsFolder" : "packages")}: {server.Address}

    {(server.Packages == null ? "The icon appears in the village when you come back to it from a game or from the settings. " : "")}Enter ends this program.
    """);
Console.ReadLine();

// Others may have taken this port.
static NewsServer Start(int port)
{
    try
    {
        return new NewsServer(port);
    }
    catch (HttpListenerException) when (port < 8200)
    {
        return Start(port + 1);
    }
}
