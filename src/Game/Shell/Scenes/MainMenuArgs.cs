namespace MetaGame;

/// <summary>How the main menu is entered.</summary>
/// <param name="CompeteGame">The game that was just completed, or nothing.</param>
/// <param name="FirstLaunch">The menu is seen for the first time since installation.</param>
/// <param name="LoadScroll">The menu opens where the child left it.</param>
public readonly record struct MainMenuArgs(string CompeteGame, bool FirstLaunch, bool LoadScroll)
{
    public static readonly MainMenuArgs FirstLaunchArgs = new("", FirstLaunch: true, LoadScroll: false);
    public static readonly MainMenuArgs LaunchArgs = new("", FirstLaunch: false, LoadScroll: false);
    public static readonly MainMenuArgs EmptyArgs = new("", FirstLaunch: false, LoadScroll: true);

    public static MainMenuArgs CreateGameCompleteArgs(string competeGame) => new(competeGame, FirstLaunch: false, LoadScroll: true);
}
