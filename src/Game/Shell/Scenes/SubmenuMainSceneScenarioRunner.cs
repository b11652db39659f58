namespace MetaGame;

public sealed class SubmenuMainSceneScenarioRunner(SingleExitMenu exitMenu)
    : SingleExitMenuRunner<SubmenuMainSceneResult, SubmenuMainSceneArgs>(exitMenu);
