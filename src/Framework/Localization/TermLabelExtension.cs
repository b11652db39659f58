namespace Quarn.Localization;

internal static class TermLabelExtension
{
    /// <summary>Lets the label show another text than its term's, now and after each change of the language.</summary>
    public static void TranslateBy(this TermLabel label, Func<string> text)
    {
        label.ClearListeners();
        label.Translating += () => label.Pending = text();
        label.Refresh();
    }
}
