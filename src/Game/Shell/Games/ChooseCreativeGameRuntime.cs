namespace MetaGame;

public sealed class ChooseCreativeGameRuntime(MiniGameUserStatus userStatus)
{
    public int GetRunIndex() => userStatus.RunIndex;

    public void IncrementRunIndex() => userStatus.IncrementRunIndex();
}
