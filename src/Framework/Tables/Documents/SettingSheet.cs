namespace Quarn.Sheets.Api;

/// <summary>One settings object, read from a sheet with a row for each setting.</summary>
public abstract class SettingSheet<T> : Asset where T : class, new()
{
    [FromScene] private RawSheetDocumentReadonly _document;
    [FromScene] private string _sheetName = "Settings";
    [FromScene] private string _keyColumnName = "Key";
    [FromScene] private string _valueColumnName = "Value";

    public string sheetName => _sheetName;

    public T Value { get; private set; } = new();

    protected override void OnLoaded()
    {
        var sheet = _document.Sheets.FirstOrDefault(sheet => sheet.SheetName == _sheetName);
        if (sheet?.FindColumn(_keyColumnName) is not { } keys || sheet.FindColumn(_valueColumnName) is not { } values)
        {
            Log.Error($"No sheet {_sheetName} with the columns {_keyColumnName} and {_valueColumnName}", AssetName);
            return;
        }
        string[] header = [.. sheet.Rows.Select(row => row.Values.ElementAtOrDefault(keys.Index) ?? "")];
        string[] row = [.. sheet.Rows.Select(row => row.Values.ElementAtOrDefault(values.Index) ?? "")];
        Value = SheetConverter.ToObject<T>(header, row) ?? Value;
    }
}
