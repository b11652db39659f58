namespace Quarn.Sheets.Api;

/// <summary>May hold fewer cells than the sheet has columns.</summary>
/// <param name="Place">What the log calls this row. It counts as spreadsheet programs do: the header is row 1.</param>
public record TableRowReadonly(string[] Values, string Place)
{
    /// <summary>None where the row is shorter.</summary>
    public string? ValueOf(RawSheetColumn column) => Values.ElementAtOrDefault(column.Index);
}
