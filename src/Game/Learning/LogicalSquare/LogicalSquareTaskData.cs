using Quarn.Sheets;

namespace RodIroze.Games.LogicalSquare;

/// <summary>A row of the sheet that says how hard a square is.</summary>
public sealed class LogicalSquareTaskData
{
    [ColumnName("Task")] public string Task { get; private set; } = "";

    /// <summary>Which sets of figures fit.</summary>
    [ColumnName("Difficulty")] public string Difficulty { get; private set; } = "";

    /// <summary>How many cells wait for their figure.</summary>
    [ColumnName("Gaps")] public int Gaps { get; private set; }
}
