namespace MetaGame;

public class SingleExitMenuRunner<TResult, TArgs>(SingleExitMenu exitMenu) : ExitMenuRunner<TResult, TArgs>(exitMenu);
