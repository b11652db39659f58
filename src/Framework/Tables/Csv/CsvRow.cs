namespace Quarn.Sheets;

public record CsvRow(string[] Values)
{
    /// <summary>Empty where the row has no such cell.</summary>
    public string GetValue(int index) => index >= 0 && index < Values.Length ? Values[index] : "";
}
