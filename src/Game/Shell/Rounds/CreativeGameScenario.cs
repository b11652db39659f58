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
/// <param name="tutorialAllowed">The child makes something here for the first time.</param>
public sealed record CreativeGameArgs(string SelectedGameId, bool tutorialAllowed)
{
    public CreativeGameArgs() : this("", true)
    {
    }
}

/// <summary>A scene of a creative game. Hands help only on the first visit.</summary>
public abstract class CreativeGameScenarioBase<TResult, TArgs> : SceneScenario<TResult, TArgs>,
    ISceneScenarioTutorial<CreativeGameArgs>, ISceneScenarioTutorial<ChooseCreativeGameArgs>
{
    public virtual void InitTutorial(ISceneTutorial tutorial, CreativeGameArgs args) => tutorial.SetTutorialEnabled(args.tutorialAllowed);

    public virtual void InitTutorial(ISceneTutorial tutorial, ChooseCreativeGameArgs args) => tutorial.SetTutorialEnabled(args.TutorialAllowed);
}

/// <summary>The scene in which the child picks what to make.</summary>
public abstract class ChooseCreativeGameScenario : CreativeGameScenarioBase<ChooseCreativeGameResult?, ChooseCreativeGameArgs>;

/// <summary>The scene in which the child makes it.</summary>
public abstract class CreativeGameScenario : CreativeGameScenarioBase<VoidType, CreativeGameArgs>;

public abstract class CreativeGameScenarioRunnerBase<TResult, TArgs>(SingleExitMenu exitMenu) : SingleExitMenuRunner<TResult, TArgs>(exitMenu)
{
    /// <summary>Each of these scenes comes to an end, also one that yields nothing.</summary>
    public override bool HasResult => true;
}

public sealed class ChooseCreativeGameScenarioRunner(SingleExitMenu exitMenu)
    : CreativeGameScenarioRunnerBase<ChooseCreativeGameResult?, ChooseCreativeGameArgs>(exitMenu);

public sealed class CreativeGameScenarioRunner(SingleExitMenu exitMenu) : CreativeGameScenarioRunnerBase<VoidType, CreativeGameArgs>(exitMenu);
