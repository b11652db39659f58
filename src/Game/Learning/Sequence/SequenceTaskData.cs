using Quarn.Sheets;

namespace RodIroze.Games.Sequence;

/// <summary>A row of the sheet with the washing of each round.</summary>
public sealed class SequenceTaskData
{
    [ColumnName("Task")] public string Task { get; private set; } = "";

    /// <summary>Ids of socks from left to right, with single spaces between; a ? before an id: this one is missing.</summary>
    [ColumnName("Sequence")] public string Sequence { get; private set; } = "";

    [ColumnName("Difficulty")] public int Difficulty { get; private set; }
}
