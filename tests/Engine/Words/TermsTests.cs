namespace Tests.Engine.Words;

public class TermsTests
{
    private string _folder;

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _folder = Directory.CreateTempSubdirectory().FullName;
        Folders.Reset(_folder);
    }

    [TearDown]
    public void TearDown()
    {
        QuietRun.ResetFolders();
        Directory.Delete(_folder, true);
    }

    [TestCase("ru_RU", "ru")]
    [TestCase("de_DE:ru_RU", "ru")]
    [TestCase("de_DE", "en")]
    public void TheSystemsLanguageDecidesUntilOneIsChosen(string system, string code)
    {
        SetSystemLanguage(system);
        Start();
        Assert.That(Terms.Code, Is.EqualTo(code));

        string other = code == "ru" ? "English" : "Russian";
        Terms.Language = other;
        Prefs.Flush();
        Start();
        Assert.That(Terms.Language, Is.EqualTo(other));
    }

    [Test]
    public void TablesHoldQuotedTextsInEveryLanguage()
    {
        string file = Path.Combine(_folder, "terms.csv");
        File.WriteAllText(file, "\uFEFFTerm,Russian,English\r\nexit,\"Выйти, \"\"да\"\"?\nИли нет?\",Leave?\r\n\r\nonly,Да,\r\n");
        var table = new TermTable(file);
        Assert.That(table.Text("exit", "Russian"), Is.EqualTo("Выйти, \"да\"?\nИли нет?"));
        Assert.That(table.Text("exit", "English"), Is.EqualTo("Leave?"));
        Assert.That(table.Text("only", "English"), Is.Null);
        Assert.That(table.Text("none", "English"), Is.Null);
    }

    [Test]
    public void EveryTextAndEverySpokenLineExistsInBothLanguages()
    {
        Assert.That(Terms.Table.Names.Where(term => Terms.Languages.Any(language => Terms.Table.Text(term, language) == null)), Is.Empty);
        // Letters, words, and lines like "catch-a", are each language's own.
        var lines = Assets.Files(".ogg").Where(file => file.Contains("/voices/"))
            .ToLookup(file => Path.GetFileName(Path.GetDirectoryName(file))!, file => Path.GetFileNameWithoutExtension(file));
        Assert.That(lines["ru"].Where(IsLine), Is.EquivalentTo(lines["en"].Where(IsLine)).And.Not.Empty);

        static bool IsLine(string id) => !id.StartsWith("word-") && !(id.Split('-')[^1] is [var last] && char.IsLetter(last));
    }

    private static void Start()
    {
        Prefs.Reset();
        Terms.Reset();
    }

    // .NET keeps a copy of the environment, and SDL reads the real one.
    private static unsafe void SetSystemLanguage(string value)
    {
        var environment = SDL.SDL3.SDL_GetEnvironment();
        SDL.SDL3.SDL_SetEnvironmentVariable(environment, "LANGUAGE", value, true);
        SDL.SDL3.SDL_SetEnvironmentVariable(environment, "LANG", "C", true);
    }
}
