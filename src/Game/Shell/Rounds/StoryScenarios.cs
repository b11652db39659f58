using MetaGame;
using Quarn.Core;

namespace CreativeGames.Games.Stories;

public sealed record ChooseStoryArgs(string CreativeGameId)
{
    public ChooseStoryArgs() : this("")
    {
    }
}

/// <summary>What the child wants to see. None: it has left.</summary>
public sealed record ChooseStoryResult(string StoryScene, string Music);

public sealed record StoryArgs;

public abstract class ChooseStoryScenario : SceneScenario<ChooseStoryResult?, ChooseStoryArgs>;

public abstract class StoryGameScenario : SceneScenario<VoidType, StoryArgs>;

public sealed class ChooseStoryScenarioRunner(SingleExitMenu exitMenu) : SingleExitMenuRunner<ChooseStoryResult?, ChooseStoryArgs>(exitMenu);

public sealed class StoriesScenarioRunner(SingleExitMenu exitMenu) : SingleExitMenuRunner<VoidType, StoryArgs>(exitMenu);
