namespace Quarn.Localization;

/// <summary>Writes values into the text beside it. Each further format wraps what the ones before it have made.</summary>
[Needs(typeof(TermLabel))]
public class FormatTextLocalize : Component
{
    [FromScene] private LocalizedFormat[] _formats = [];
    private object[] _params = [];

    public void SetParams(object[] args)
    {
        _params = args;
        Object.Get<TermLabel>()!.TranslateBy(Format);
    }

    private string Format()
    {
        string text = "";
        foreach (var format in _formats)
            text = format.Format(text.Length == 0 ? _params : [text]);
        return text;
    }
}
