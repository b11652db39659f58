namespace Quarn.Localization;

/// <summary>A text with places for values: of the present language, else a fixed one.</summary>
public class LocalizedFormat
{
    [FromScene] private string _format = "";
    [FromScene] private Term _localizedFormat;

    public string Format(object[] args) => string.Format(_localizedFormat.Text ?? _format, args);
}
