using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Engine;

/// <summary>A place where a drawing uses a macro: its values for the macro's {parameters}, and the shapes that go into its slot.</summary>
internal sealed partial class MacroUse(XElement element, MacroUse? outer, string id)
{
    /// <summary>Begins the ids of uses that have none of their own.</summary>
    public const char Unnamed = '~';

    private readonly Dictionary<string, string> _values = element.Attributes().ToDictionary(value => value.Name.LocalName, value => Fill(value.Value, outer));

    public IEnumerable<XNode> Content => element.Nodes();

    public MacroUse? Outer => outer;

    /// <summary>Puts the values into a text: {name} or {name=default}.</summary>
    public static string Fill(string text, MacroUse? use) =>
        use == null || !text.Contains('{') ? text : Parameter().Replace(text, match => use.Value(match.Groups[1].Value, match.Groups[2].Value));

    private string Value(string name, string other) => _values.GetValueOrDefault(name) ?? (name == "id" ? id : other);

    [GeneratedRegex(@"\{(\w+)(?:=([^}]*))?\}")]
    private static partial Regex Parameter();
}
