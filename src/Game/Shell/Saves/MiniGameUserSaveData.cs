namespace MetaGame;

public sealed class MiniGameUserSaveData
{
    [Saved] private List<MiniGameUserStatus> _status = [];

    public List<MiniGameUserStatus> Status => _status;
}
