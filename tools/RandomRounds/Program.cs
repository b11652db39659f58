using System.Diagnostics;
using System.Globalization;
using RandomRounds;

// Plays rounds of a game as a child does that touches whatever it likes, sometimes with two hands, and counts errors and rounds without an end.
//     dotnet run -c Release --project tools/RandomRounds -- SCENE TASKS [ROUNDS [LANGUAGE [PLACE ...]]]
//     dotnet run -c Release --project tools/RandomRounds -- village [MINUTES [LANGUAGE [LIFE]]]
//     dotnet run -c Release --project tools/RandomRounds -- house [MINUTES [LANGUAGE]]
//     dotnet run -c Release --project tools/RandomRounds -- throws SCENE [MINUTES [FINGERS]]
//     dotnet run -c Release --project tools/RandomRounds -- tour [VISITS [LANGUAGE [HOUSE ...]]]
// SCENE is opened alone, with the tasks of the sheet TASKS in turn; a mini game has none: "-". PLACE names what things are dragged to, where the scene has no drop targets.
// With `Thrown/*`, `Flying/*` or `HelmLeft HelmRight` as PLACE the finger cuts fruit in Jam, slides the shield in Space and turns the helm in Ship.
// The village is the whole program, from the logo on. It is killed each LIFE minutes or so, and nothing that the child has made may be lost. In the house all is won, and nothing may be lost.
// Throws shake the physics of a room like `Playground` or `ZuraVerov`: its things fly at each other without a pause.
// Play many hours in pieces of 30 minutes, side by side: the driver that draws nothing takes half a gigabyte more with each minute of real time.
// A tour goes from house to house of the village, and is really drawn: its table tells of waits, frames and memory.
const string DrawsNothing = "GALLIUM_NOOP";
bool isWild = args is ["village" or "house", ..];
if (!isWild && args is not ["tour", ..] && args.Length < 2)
{
    Console.Error.WriteLine("RandomRounds SCENE TASKS [ROUNDS [LANGUAGE [PLACE ...]]]\nRandomRounds village [MINUTES [LANGUAGE [LIFE]]]\nRandomRounds house [MINUTES [LANGUAGE]]\nRandomRounds throws SCENE [MINUTES [FINGERS]]\nRandomRounds tour [VISITS [LANGUAGE [HOUSE ...]]]");
    return 2;
}

if (args is ["tour", ..])
{
    int visits = NumberAt(1) ?? 40;
    return new Tour(visits, args.ElementAtOrDefault(2) ?? "en", args[Math.Min(3, args.Length)..]).Play() ? 0 : 1;
}

if (Environment.GetEnvironmentVariable(DrawsNothing) == null)
{
    // Read when a process starts. Nobody looks at these rounds, and so they pass much faster.
    using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, args) { Environment = { [DrawsNothing] = "1" } })!;
    process.WaitForExit();
    return process.ExitCode;
}

if (args is [Village.Player, var saves, var spoken, var life, var isKilled])
{
    new Monkey(saves, spoken, float.Parse(life, CultureInfo.InvariantCulture), bool.Parse(isKilled)).Play();
    return 0;
}

if (args is ["throws", var room, ..])
    return new Juggler(room, NumberAt(3) ?? 3).Play(NumberAt(2) ?? 10) ? 0 : 1;

if (isWild)
{
    int minutes = NumberAt(1) ?? 10;
    string language = args.ElementAtOrDefault(2) ?? "en";
    if (args[0] == "village")
        return Village.Play(minutes, language, NumberAt(3) ?? 0) == 0 ? 0 : 1;
    return new Visitor(minutes, language).Play() ? 0 : 1;
}

var (scene, sheet, more) = (args[0], args[1], args[2..]);
int count = more.Length > 0 ? int.Parse(more[0], CultureInfo.InvariantCulture) : 200;
var player = new Player(scene, sheet, more.ElementAtOrDefault(1) ?? "en", new Toys([.. more.Skip(2)]));
for (int round = 0; round < count; round++)
    player.PlayRound(round);
Console.WriteLine(player.Summary);
return player.IsContent ? 0 : 1;

int? NumberAt(int index) => index < args.Length ? int.Parse(args[index], CultureInfo.InvariantCulture) : null;
