namespace Quarn.Sheets.Api;

/// <summary>Reads cells of content tables that no plain type describes.</summary>
public interface IFromSheet
{
    object? FromSheet(object? cellValue);
}
