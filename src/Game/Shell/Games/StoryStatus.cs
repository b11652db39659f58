namespace MetaGame;

public enum StoryStatus
{
    None = 0,
    New = 1,
    Soon = 2,
}
