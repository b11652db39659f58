using News;

// Serves news of invented games to a game on this machine:
//   dotnet run --project tools/News
using var server = new NewsServer(8127);
Console.WriteLine($"""
    Write this line into settings.yaml in the folder of the saves, and start the game anew:

        newsFolder: {server.Address}

    The icon appears in the village when you come back to it from a game or from the settings. Enter ends this program.
    """);
Console.ReadLine();
