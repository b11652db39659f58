namespace Quarn.Sheets.Api;

/// <summary>A record that remembers where it stands, for whoever finds later that a name in it leads nowhere.</summary>
public interface ITableRow
{
    /// <summary>Document, sheet and row.</summary>
    string Place { get; set; }
}
