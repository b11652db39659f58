namespace MetaGame;

public class ScenarioExitMenuRunner<TResult, TArgs>(EduGameExitMenu exitMenu) : ExitMenuRunner<TResult, TArgs>(exitMenu);
