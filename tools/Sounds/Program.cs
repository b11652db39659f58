using Sounds;

// Makes every sound file of the game: effects, music and voices. Players need none of its tools.
//   apt install rhvoice rhvoice-russian rhvoice-english sox vorbis-tools fluid-soundfont-gm      (Debian keeps the voices in non-free)
//   dotnet run --project tools/Sounds                    all
//   dotnet run --project tools/Sounds -- voices          one kind: effects, music or voices
//   dotnet run --project tools/Sounds -- voices again    one file by its name; "sea_*" makes several
//   dotnet run --project tools/Sounds -- levels          length, loudest value and average of every file
string kind = args.ElementAtOrDefault(0) ?? "", only = args.ElementAtOrDefault(1) ?? "";
string tool = Path.GetDirectoryName(Source())!, content = Path.GetFullPath(Path.Combine(tool, "../../content"));
if (kind is "" or "effects")
    Effects.Make(Path.Combine(content, "sounds"), only);
if (kind is "" or "music")
    Music.Make(Path.Combine(content, "music"), only);
if (kind is "" or "voices")
{
    foreach (var (language, voice, tempo) in new[] { ("ru", "elena", 85), ("en", "clb", 95) })
        Voices.Speak(Path.Combine(tool, $"{language}.txt"), voice, tempo, Path.Combine(content, "voices", language), only);
}
if (kind == "levels")
    Levels.Print(content);

static string Source([System.Runtime.CompilerServices.CallerFilePath] string file = "") => file;
