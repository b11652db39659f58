namespace MetaGame.MiniGames;

public enum RodIrozEceneResult
{
    /// <summary>The round was left, or failed.</summary>
    None = 0,

    /// <summary>The child finished the round.</summary>
    Complete = 1,
}
