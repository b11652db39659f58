namespace MetaGame;

public sealed class EduGameExitMenu : GameExitMenuBase;
