using Quarn.Core;

namespace MetaGame;

/// <param name="TutorialAllowed">The child is here for the first time.</param>
public sealed record ChooseCreativeGameArgs(string CreativeGameId, bool TutorialAllowed)
{
    public ChooseCreativeGameArgs() : this("", true)
    {
    }
}

/// <summary>What the child wants to make. None: it has left.</summary>
/// <param name="GameScene">Where it is made, if not in the game's usual scene.</param>
public sealed record ChooseCreativeGameResult(string SelectedGameId, string? GameScene = null);

/// <param name="SelectedGameId">What the child has picked.</param>
/// <param name="TutorialAllowed">The child makes something here for the first time.</param>
public sealed record CreativeGameArgs(string SelectedGameId, bool TutorialAllowed)
{
    public CreativeGameArgs() : this("", true)
    {
    }
}

/// <summary>The scene in which the child picks what to make.</summary>
public abstract class ChooseCreativeGameScenario : SceneScenario<ChooseCreativeGameResult?, ChooseCreativeGameArgs>, ISceneScenarioTutorial<ChooseCreativeGameArgs>
{
    public virtual void InitTutorial(ISceneTutorial tutorial, ChooseCreativeGameArgs args) => tutorial.SetTutorialEnabled(args.TutorialAllowed);
}

/// <summary>The scene in which the child makes it.</summary>
public abstract class CreativeGameScenario : SceneScenario<VoidType, CreativeGameArgs>, ISceneScenarioTutorial<CreativeGameArgs>
{
    public virtual void InitTutorial(ISceneTutorial tutorial, CreativeGameArgs args) => tutorial.SetTutorialEnabled(args.TutorialAllowed);
}

public sealed class ChooseCreativeGameScenarioRunner(SingleExitMenu exitMenu)
    : SingleExitMenuRunner<ChooseCreativeGameResult?, ChooseCreativeGameArgs>(exitMenu);

public sealed class CreativeGameScenarioRunner(SingleExitMenu exitMenu) : SingleExitMenuRunner<VoidType, CreativeGameArgs>(exitMenu)
{
    public override bool HasResult => true;
}
