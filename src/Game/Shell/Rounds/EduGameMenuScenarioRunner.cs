namespace MetaGame.MiniGames;

public sealed class EduGameMenuScenarioRunner(EduGameExitMenu exitMenu) : ScenarioExitMenuRunner<MenuSceneResult, EduGameMenuArgs>(exitMenu);
