namespace Bench;

/// <summary>The rows of the benchmark, written when all are there.</summary>
internal sealed class Table
{
    private readonly List<(string What, string Value)> _rows = [];

    public void Add(string what, string value) => _rows.Add((what, value));

    public void Write()
    {
        int width = _rows.Max(row => row.What.Length);
        foreach (var (what, value) in _rows)
            Console.WriteLine($"{what.PadRight(width)}  {value}");
    }
}
