using Sounds;

// Makes every sound file of the game: effects, music and voices. Players need none of its tools.
//   apt install festival festvox-ru festvox-us-slt-hts sox vorbis-tools fluid-soundfont-gm
//   dotnet run --project tools/Sounds                    all
//   dotnet run --project tools/Sounds -- voices          one kind: effects, music or voices
//   dotnet run --project tools/Sounds -- voices again    one file by its name; "sea_*" makes several
//   dotnet run --project tools/Sounds -- phones          the sounds that each spoken line is made of, to check the stress
//   dotnet run --project tools/Sounds -- levels          length, loudest value and average of every file
string kind = args.ElementAtOrDefault(0) ?? "", only = args.ElementAtOrDefault(1) ?? "";
string tool = Path.GetDirectoryName(Source())!, content = Path.GetFullPath(Path.Combine(tool, "../../content"));
if (kind is "" or "effects")
    Effects.Make(Path.Combine(content, "sounds"), only);
if (kind is "" or "music")
    Music.Make(Path.Combine(content, "music"), only);
foreach (var (language, voice) in new[] { ("ru", "msu_ru_nsh_clunits"), ("en", "cmu_us_slt_arctic_hts") })
{
    string lines = Path.Combine(tool, $"{language}.txt");
    if (kind is "" or "voices")
        Voices.Speak(lines, voice, Path.Combine(content, "voices", language), only);
    if (kind == "phones")
        Voices.PrintPhones(lines, voice, only);
}
if (kind == "levels")
    Levels.Print(content);

static string Source([System.Runtime.CompilerServices.CallerFilePath] string file = "") => file;
