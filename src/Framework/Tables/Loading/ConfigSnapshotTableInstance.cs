namespace Quarn.Sheets;

/// <summary>Where a table is fetched from.</summary>
public class ConfigSnapshotTableInstance
{
    /// <summary>For the log.</summary>
    public string TableName { get; set; } = "";

    /// <summary>A file, read when there is no address.</summary>
    public string TableCsv { get; set; } = "";

    public string? TableUrl { get; set; }
}
