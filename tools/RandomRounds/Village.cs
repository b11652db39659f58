using System.Diagnostics;
using System.Globalization;

namespace RandomRounds;

/// <summary>Lets the random player loose on the whole program, kills it now and then, and lets the next one go on with the same saves.</summary>
internal static class Village
{
    public const string Player = "player", Fault = "Fault in ", Visit = "Visit to ";

    /// <param name="life">Minutes from a start to a kill, on an average. 0: it plays through.</param>
    public static int Play(int minutes, string language, int life)
    {
        string saves = Directory.CreateTempSubdirectory("random-rounds").FullName;
        var visits = new SortedDictionary<string, int>();
        int faults = 0, kills = 0;
        for (float left = minutes, next; left > 0; left -= next)
        {
            next = life == 0 ? left : MathF.Min(left, 2 * life * Random.Shared.NextSingle());
            bool isKilled = next < left;
            string[] arguments = [Player, saves, language, next.ToString(CultureInfo.InvariantCulture), isKilled.ToString()];
            using var player = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, arguments) { RedirectStandardOutput = true })!;
            while (player.StandardOutput.ReadLine() is { } line)
            {
                if (line.StartsWith(Visit, StringComparison.Ordinal))
                    visits[line[Visit.Length..]] = visits.GetValueOrDefault(line[Visit.Length..]) + 1;
                else
                    Console.WriteLine(line);
                faults += line.StartsWith(Fault, StringComparison.Ordinal) ? 1 : 0;
            }
            player.WaitForExit();
            kills += isKilled ? 1 : 0;
            if (isKilled == (player.ExitCode == 0))
                Console.WriteLine($"{Fault}the program: it ended by itself, {player.ExitCode}, {++faults}");
        }
        Console.WriteLine($"{minutes} minutes, {language}, killed {kills} times: {faults} faults; {string.Join(", ", visits.Select(visit => $"{visit.Key} {visit.Value}"))}");
        return faults;
    }
}
