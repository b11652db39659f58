namespace Tests;

/// <summary>The whole program without a display, on a stepped clock, played by the robot. Whatever it logs as an error fails the test.</summary>
internal sealed class Play : IDisposable
{
    private readonly string _saves = Directory.CreateTempSubdirectory("quarn-saves").FullName;
    private readonly List<string> _errors = [];
    private readonly Host _host;

    private Play(string scene, string language, bool isAlone)
    {
        _host = Host.Start(scene, window: false, _saves, language, width: 640, height: 360);
        if (isAlone)
            SceneLoad.SkipProgram();
        Log.Failed += _errors.Add;
        Robot.Until(() => Scenes.Active == scene || _errors.Count > 0);
    }

    public static Play Scene(string name, string language = "en") => new(name, language, isAlone: false);

    /// <summary>Without the game's services, for tests of the engine.</summary>
    public static Play Alone(string name) => new(name, "en", isAlone: true);

    public void Tap(string name) => Robot.Tap(name);

    public void Drag(string name, string onto) => Robot.Drag(name, onto);

    public void Wait(float seconds) => Robot.Wait(seconds);

    public void Until(Func<bool> done, float most = 30) => Robot.Until(done, most);

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_saves, recursive: true);
        Assert.That(_errors, Is.Empty);
    }
}
