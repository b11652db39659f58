namespace MetaGame.MiniGames;

/// <summary>What the menu of an educational game is opened with.</summary>
public sealed record EduGameMenuArgs(string Database)
{
    /// <summary>For scene files, which set the rest by name.</summary>
    public EduGameMenuArgs()
        : this("")
    {
    }
}
