namespace MetaGame;

/// <summary>How a submenu is entered.</summary>
/// <param name="SelectedOption">The option to preselect, for example the letter chosen last.</param>
/// <param name="FirstLaunchTutorial">The submenu shows its first-launch tutorial.</param>
/// <param name="CompleteGame">The game that was just completed inside this submenu, or nothing.</param>
/// <param name="ReturnMenu">The submenu to go back to; empty for the main menu.</param>
/// <param name="ReturnMenuArgs">What that submenu is restored with.</param>
public sealed record SubmenuMainSceneArgs(
    string SelectedOption, bool FirstLaunchTutorial, string CompleteGame, string ReturnMenu, SubmenuMainSceneArgs? ReturnMenuArgs)
{
    /// <summary>For scene files, which set the rest by name.</summary>
    public SubmenuMainSceneArgs()
        : this("", false, "", "", null)
    {
    }
}
