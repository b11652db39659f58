namespace MetaGame.MiniGames;

/// <summary>What one round of an educational game is played with.</summary>
/// <param name="MenuResult">What the child chose in the game's own menu; empty without one.</param>
/// <param name="Task">The task text of this round.</param>
/// <param name="Database">The sheet that the tasks come from.</param>
/// <param name="Index">Number of this round, from 0.</param>
/// <param name="GameRunIndex">How many times the child has completed this game before.</param>
/// <param name="LastTask">This is the last round of the game.</param>
public sealed record EduGameArgs(string MenuResult, string Task, string Database, int Index, int GameRunIndex, bool LastTask)
{
    /// <summary>For scene files, which set the rest by name.</summary>
    public EduGameArgs()
        : this("", "", "", 0, 0, true)
    {
    }

    /// <summary>The child has played this scene to the end of a game before.</summary>
    public bool IsKnown { get; init; }
}
