namespace RodIroze.Games.LogicalSquare;

/// <summary>The square of this round.</summary>
public sealed class LogicalSquareTask
{
    /// <summary>The id of the figure in each cell, row by row.</summary>
    public string Combination { get; private set; } = "";

    public string Difficulty { get; private set; } = "";

    public int Gaps { get; private set; }

    public void Setup(string combination, string difficulty, int gaps) =>
        (Combination, Difficulty, Gaps) = (combination.Replace("\r", "").Replace("\n", ""), difficulty, gaps);
}
