namespace MetaGame;

public sealed class CreativeGameRuntime(CreativeGameData creativeGameData, MiniGameUserStatus userStatus)
{
    public CreativeGameData CreativeGameData => creativeGameData;

    public int GetRunIndex() => userStatus.RunIndex;

    public void IncrementRunIndex() => userStatus.IncrementRunIndex();
}
