namespace Quarn.Sheets;

public record CsvColumn(int Index, string Name);
