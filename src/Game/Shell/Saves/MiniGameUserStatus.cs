namespace MetaGame;

/// <summary>How often one game was completed with one content.</summary>
public sealed class MiniGameUserStatus
{
    public string GameId = "";
    public string ContentId = "";
    public int RunIndex;

    public MiniGameUserStatus()
    {
    }

    public MiniGameUserStatus(string gameId, string contentId)
    {
        GameId = gameId;
        ContentId = contentId;
    }

    public void IncrementRunIndex() => RunIndex++;
}
