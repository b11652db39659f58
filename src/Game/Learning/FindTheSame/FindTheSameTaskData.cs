using Quarn.Sheets;

namespace RodIroze.Games.FindTheSame;

/// <summary>A row of the sheet that says what hangs on the lines in one round.</summary>
public sealed class FindTheSameTaskData
{
    [ColumnName("Task")] public string Task { get; private set; } = "";

    /// <summary>How many socks hang there.</summary>
    [ColumnName("Slots")] public int Slots { get; private set; }

    /// <summary>How many pairs are among them.</summary>
    [ColumnName("Count")] public int Count { get; private set; }

    /// <summary>Ids of sock sets, with semicolons between; the first one is dealt.</summary>
    [ColumnName("Difficulty")] public string Difficulty { get; private set; } = "";
}
