namespace MetaGame;

/// <summary>How often one game was completed with one content.</summary>
public sealed class MiniGameUserStatus
{
    [Saved(Before = nameof(GameId))] private string _gameId = "";
    [Saved(Before = nameof(ContentId))] private string _contentId = "";
    [Saved(Before = nameof(RunIndex))] private int _runIndex;

    public MiniGameUserStatus()
    {
    }

    public MiniGameUserStatus(string gameId, string contentId)
    {
        _gameId = gameId;
        _contentId = contentId;
    }

    public string GameId => _gameId;

    public string ContentId => _contentId;

    public int RunIndex { get => _runIndex; set => _runIndex = value; }

    public void IncrementRunIndex() => _runIndex++;
}
