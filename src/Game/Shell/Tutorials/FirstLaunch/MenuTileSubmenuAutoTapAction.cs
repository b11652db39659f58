using GamesStartScene;

namespace MetaGame.Tutorials;

/// <summary>The house that the demonstration opens.</summary>
public sealed class MenuTileSubmenuAutoTapAction(MenuTileSubmenu tutorialSubMenu, TutorialTapTarget tapTarget) : IAutoTapAction
{
    public TutorialTapTarget TapTarget => tapTarget;

    public void Activate() => tutorialSubMenu.Activate();

    public void Deactivate() => tutorialSubMenu.Deactivate();

    public void Run() => tutorialSubMenu.Run();
}
