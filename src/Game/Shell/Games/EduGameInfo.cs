namespace MetaGame;

public sealed class EduGameInfo : GameInfo;
