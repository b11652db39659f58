namespace Utils;

public static class StringHelper
{
    public const string noneName = "None";

    /// <summary>Parts between semicolons, trimmed. Empty ones are dropped, but not those of blanks.</summary>
    public static string[] SplitTrim(string str) => [.. str.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(part => part.Trim())];
}
