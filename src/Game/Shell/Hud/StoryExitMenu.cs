namespace MetaGame;

public sealed class StoryExitMenu : SingleExitMenu;
