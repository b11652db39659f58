namespace Quarn.Sheets.Api;

/// <summary>May hold fewer cells than the sheet has columns.</summary>
/// <param name="Number">As spreadsheet programs count: the header is row 1.</param>
public record TableRowReadonly(string[] Values, int Number)
{
    /// <summary>None where the row is shorter.</summary>
    public string? ValueOf(RawSheetColumn column) => Values.ElementAtOrDefault(column.Index);
}
