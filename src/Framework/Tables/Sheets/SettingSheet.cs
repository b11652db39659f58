namespace Quarn.Sheets.Api;

/// <summary>One settings object, read from a sheet with a row for each setting.</summary>
public abstract class SettingSheet<T>() : Sheet("Settings") where T : class, new()
{
    [FromScene] private string _keyColumnName = "Key";
    [FromScene] private string _valueColumnName = "Value";

    public T Value { get; private set; } = new();

    protected override void Fill(RawSheetReadonly sheet)
    {
        if (sheet.FindColumn(_keyColumnName) is not { } keys || sheet.FindColumn(_valueColumnName) is not { } values)
        {
            Log.Error($"The sheet {sheetName} has no columns {_keyColumnName} and {_valueColumnName}", AssetName);
            return;
        }
        Value = new RowReader<T>(Cells(keys), sheet.Place).Read(Cells(values), sheet.Place) ?? Value;

        string[] Cells(RawSheetColumn column) => [.. sheet.Rows.Select(row => row.ValueOf(column) ?? "")];
    }
}
