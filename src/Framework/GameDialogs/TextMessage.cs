namespace Quarn.Dialogs;

public class TextMessage : Asset
{
    [FromScene] private string _title = "Ура!";
    [FromScene] private string _text = "Победа!";

    public string title => _title;

    public string text => _text;
}
