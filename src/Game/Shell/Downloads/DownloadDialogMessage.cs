namespace Quarn.Download.UI;

/// <summary>What a dialog about downloads says.</summary>
public sealed class DownloadDialogMessage : Asset
{
    [FromScene] private Term _title;
    [FromScene] private Term _text;

    public string title => _title.Text ?? "";

    public string text => _text.Text ?? "";
}
