namespace Quarn.Sheets.Api;

public record RawSheetColumn(int Index, string Name);
