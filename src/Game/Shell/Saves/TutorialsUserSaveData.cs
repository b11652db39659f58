namespace MetaGame;

public sealed class TutorialsUserSaveData
{
    public List<string> passedTutorials = [];
}
