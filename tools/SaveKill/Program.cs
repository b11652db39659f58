using System.Diagnostics;
using SaveKill;
using Velko.Save;

// Kills a program that saves without a pause, at random moments, and looks whether the last finished save is still there.
//     dotnet run --project tools/SaveKill [how often]
//     dotnet run --project tools/SaveKill gifts [how often]     # the whole game, while gifts are opened
//     dotnet run --project tools/SaveKill packages [how often]  # the program, while it fetches packages
if (args is [Ceremony.Argument, ..])
    return Ceremony.Run(args[1..]);
if (args is [Fetching.Argument, ..])
    return Fetching.Run(args[1..]);

const string Record = "Diary", Write = "write";

if (args is [Write, var folder, var first])
{
    Folders.Reset(folder);
    for (int day = int.Parse(first); ; day++)
    {
        SaveModelHelper.Save(Record, Diary.Of(day));
        Console.WriteLine(day);
    }
}

int kills = args.Length > 0 ? int.Parse(args[0]) : 200;
string place = Directory.CreateTempSubdirectory().FullName;
Folders.Reset(place);
int last = 0, lost = 0, damaged = 0, interrupted = 0;
for (int i = 0; i < kills; i++)
{
    using var writer = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Write, place, $"{last + 1}"]) { RedirectStandardOutput = true })!;
    last = int.Parse(writer.StandardOutput.ReadLine()!);
    await Task.Delay(TimeSpan.FromMilliseconds(Random.Shared.NextDouble() * 50));
    writer.Kill();
    while (writer.StandardOutput.ReadLine() is { } line)
        if (int.TryParse(line, out int day))
            last = Math.Max(last, day);
    writer.WaitForExit();
    interrupted += File.Exists(SaveModelHelper.GetPath(Record) + ".unfinished") ? 1 : 0;

    var diary = new Diary();
    SaveModelHelper.Load(Record, diary);
    damaged += diary.IsWhole ? 0 : 1;
    lost += diary.day < last ? 1 : 0;
    last = Math.Max(last, diary.day);
}
Directory.Delete(place, true);
Console.WriteLine($"{last} saves, killed {kills} times, {interrupted} times in the middle of one: {lost} finished saves lost, {damaged} damaged");
return lost + damaged;
