namespace Quarn.Sheets;

/// <summary>A text as header names and records.</summary>
public class CsvStringReader
{
    public CsvStringReader(string csvString, char recordsSplitter, char linesSplitter)
    {
        var rows = Csv.Read(csvString, recordsSplitter, linesSplitter);
        FieldHeaders = rows.FirstOrDefault([]);
        Records = [.. rows.Skip(1)];
    }

    public string[] FieldHeaders { get; }

    /// <summary>A record may have fewer or more cells than there are headers.</summary>
    public string[][] Records { get; }
}
