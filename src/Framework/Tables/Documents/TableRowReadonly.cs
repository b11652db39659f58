namespace Quarn.Sheets.Api;

/// <summary>May hold fewer cells than the sheet has columns.</summary>
public record TableRowReadonly(string[] Values);
