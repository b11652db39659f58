/*
 * Makes one CSV text in memory, parses it nine times and reports the first run apart from the
 * median of the others, because the first also pays for compiling the parser's code.
 */
using System.Diagnostics;
using System.Text;
using Quarn.Sheets.Api;

namespace Bench;

/// <summary>10,000 rows of a content table, from text to typed records.</summary>
internal static class ContentTables
{
    private const int Rows = 10_000, Runs = 9;

    public static void Add(Table table)
    {
        string csv = Text();
        double first = Measure(csv);
        // The eight later times are sorted and index 4 is taken, the upper of the two middle ones.
        double[] others = [.. Enumerable.Range(1, Runs - 1).Select(_ => Measure(csv)).Order()];
        table.Add($"{Rows:N0} table rows into records", $"{first:0} ms the first time, {others[others.Length / 2]:0} ms afterwards");
    }

    private static double Measure(string csv)
    {
        long start = Stopwatch.GetTimestamp();
        var records = new RawSheetReadonly("Games", csv).Parse<Game>();
        double milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        // Checked after the clock has been read, so it adds nothing to the figure. The last name,
        // "Game, 9999", also shows that a quoted comma did not split its field.
        return records.Length == Rows && records[^1]?.Name == $"Game, {Rows - 1}" ? milliseconds : throw new InvalidDataException();
    }

    private static string Text()
    {
        var csv = new StringBuilder("Id,Name,Scene,Music,Count,Speed,Visible,Day\n");
        // Row 10 ends in 10,1.43,True,Monday. The invariant culture matters: a decimal comma would
        // cut the speed into two fields.
        for (int i = 0; i < Rows; i++)
            csv.Append(System.Globalization.CultureInfo.InvariantCulture, $"game{i},\"Game, {i}\",Scene{i % 50},track{i % 10},{i},{i / 7f:0.00},True,Monday\n");
        return csv.ToString();
    }

    private sealed class Game
    {
        public string Id { get; set; } = "";
        public string Name { get; set; } = "";
        public string Scene { get; set; } = "";
        public string Music { get; set; } = "";
        public int Count { get; set; }
        public float Speed { get; set; }
        public bool Visible { get; set; }
        public DayOfWeek Day { get; set; }
    }
}
