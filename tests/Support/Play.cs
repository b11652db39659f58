using MetaGame;
using MetaGame.MiniGames;

namespace Tests;

/// <summary>The whole program without a display, on a stepped clock, played by the robot. Whatever it logs as an error fails the test.</summary>
internal sealed class Play : IDisposable
{
    private readonly string _saves = Directory.CreateTempSubdirectory("quarn-saves").FullName;
    private readonly string? _language;
    private List<string> _errors = [];
    private Host _host;

    private Play(string scene, string? language, Action? loaded = null, bool isAlone = false)
    {
        _language = language;
        _host = Start(scene, loaded, isAlone);
    }

    public EndingWatch Ending { get; private set; }

    /// <summary>How the round has ended. Waits for its end.</summary>
    public RodIrozEceneResult Result
    {
        get
        {
            var runner = Scenes.Find<ScenesScenariosRunner>()!;
            Until(() => runner.Result != null);
            return (RodIrozEceneResult)runner.Result!;
        }
    }

    /// <summary>No language: the one chosen last.</summary>
    public static Play Scene(string name, string? language = "en", Action? loaded = null) => new(name, language, loaded);

    /// <summary>Without the game's services, for tests of the engine.</summary>
    public static Play Alone(string name) => new(name, "en", isAlone: true);

    /// <summary>One round of an educational game, opened alone with this task.</summary>
    public static Play Round(string scene, string task, string language = "en", string database = "", int index = 0) =>
        Round(scene, new EduGameArgs { Task = task, Database = database, Index = index }, language);

    public static Play Round(string scene, EduGameArgs args, string language = "en")
    {
        var play = new Play(scene, language, () =>
        {
            var scenario = Scenes.Find<RodIrozEcenario>()!;
            Members.Of(scenario.GetType())["testArgs"].Set(scenario, args);
        });
        // A scene with a wrong name in it never opens.
        play.Until(() => Pointers.Enabled || play._errors.Count > 0);
        return play;
    }

    /// <summary>Ends the program and starts it again with the same saves.</summary>
    public void Restart(string scene, Action? loaded = null, Action? meanwhile = null)
    {
        _host.Dispose();
        meanwhile?.Invoke();
        _host = Start(scene, loaded);
    }

    /// <summary>The same after the program has died in the middle of a frame: nothing could be saved on the way out.</summary>
    public void RestartAfterCrash(string scene)
    {
        // The mark of a running program is locked while it runs.
        var files = Saved().Where(file => Path.GetFileName(file) != "running").ToDictionary(file => file, File.ReadAllBytes);
        _host.Dispose();
        Array.ForEach(Saved(), File.Delete);
        foreach (var (file, bytes) in files)
            File.WriteAllBytes(file, bytes);
        _host = Start(scene);

        string[] Saved() => Directory.GetFiles(_saves, "*", SearchOption.AllDirectories);
    }

    public void Tap(string name) => Robot.Tap(name);

    public void Drag(string name, string onto) => Robot.Drag(name, onto);

    public void Wait(float seconds) => Robot.Wait(seconds);

    public void Until(Func<bool> done, float most = 30) => Robot.Until(done, most);

    /// <summary>For what comes from outside, such as letters and answers: it comes in real time, which a stepped clock outruns.</summary>
    public void Await(Func<bool> done, int most = 1000)
    {
        for (int i = 0; i < most && !done(); i++)
        {
            System.Threading.Thread.Sleep(10);
            Wait(1 / 20f);
        }
    }

    /// <summary>What follows a completed game: the child picks a card, or looks at what its doll house gets, and goes on.</summary>
    /// <param name="isPlayed">The game has come to its end by itself.</param>
    public void TakeGift(bool isPlayed = true)
    {
        Until(() => Sight.Free("Stickers/Middle") != null || Sight.Free("DollHouse/Next") != null);
        if (isPlayed)
            Ending.AssertSeen();
        if (Sight.Free("DollHouse/Next") != null)
        {
            Tap("DollHouse/Next");
        }
        else
        {
            Tap("Stickers/Middle");
            Tap("Stickers/Continue");
        }
        Until(() => Sight.Free("Village/Gift") != null);
    }

    /// <summary>The errors so far, for a test that wants them.</summary>
    public List<string> TakeErrors()
    {
        var errors = _errors;
        _errors = [];
        return errors;
    }

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_saves, recursive: true);
        QuietRun.ResetFolders();
        Assert.That(_errors, Is.Empty);
    }

    private Host Start(string scene, Action? loaded = null, bool isAlone = false)
    {
        var host = Host.Start(scene, window: false, _saves, _language, width: 640, height: 360, draws: false);
        if (isAlone)
            SceneLoad.Program = "";
        Log.Failed += error => _errors.Add(error);
        Ending = new EndingWatch();
        // What comes by chance may take its time, and an earlier test may have been impatient.
        Robot.Patience = 20;
        if (loaded != null)
            Scenes.Loaded += name =>
            {
                if (name == scene)
                    loaded();
            };
        Robot.Until(() => Scenes.Active == scene || _errors.Count > 0);
        return host;
    }
}
