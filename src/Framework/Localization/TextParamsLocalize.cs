namespace Quarn.Localization;

/// <summary>Shows a text with values in the text beside it, in whatever language is chosen.</summary>
[Needs(typeof(TermLabel))]
public class TextParamsLocalize : Component
{
    private LocalizedParam? _localizedParam;

    public void SetLocalizedParam(LocalizedParam? localizedParam)
    {
        if (localizedParam == null)
            return;
        _localizedParam = localizedParam;
        Object.Get<TermLabel>()!.TranslateBy(localizedParam.ToString);
    }

    public void SetColor(Color color) => Object.Get<Text>()!.Color = color;
}
