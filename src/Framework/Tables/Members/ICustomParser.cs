namespace Quarn.Sheets;

/// <summary>Reads cells of fetched sheets that no plain type describes.</summary>
public interface ICustomParser
{
    object? Parse(string text);
}
