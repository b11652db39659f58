namespace MetaGame;

public sealed class CreativeGameExitMenu : SingleExitMenu;
