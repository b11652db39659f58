using System.Globalization;

namespace Quarn.Sheets;

/// <summary>Where the sheets of one online document are found.</summary>
public class GoogleTablesUrlConfig : Asset
{
    // {0} is the document, {1} the sheet.
    [FromScene] private string _urlFormat = "/spreadsheets/d/{0}/export?format=csv&id={0}&gid={1}";
    [FromScene] private string _docId = "";

    public string FormatTableUrl(string tableId) => string.Format(CultureInfo.InvariantCulture, _urlFormat, _docId, tableId);
}
