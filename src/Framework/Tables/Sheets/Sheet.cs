namespace Quarn.Sheets.Api;

/// <summary>An asset that stands for one sheet of a document.</summary>
public abstract class Sheet(string sheetName = "") : Asset
{
    [FromScene] private RawSheetDocumentReadonly _document;
    [FromScene] private string _sheetName = sheetName;

    public string sheetName => _sheetName;

    protected override void OnLoaded()
    {
        if (_document.Sheets.FirstOrDefault(sheet => sheet.SheetName == _sheetName) is { } sheet)
            Fill(sheet);
        else
            Log.Error($"{_document.AssetName} has no sheet {_sheetName}", AssetName);
        AfterLoad();
    }

    protected abstract void Fill(RawSheetReadonly sheet);

    protected virtual void AfterLoad() { }
}
