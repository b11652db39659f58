using System.Xml.Linq;

namespace Engine;

/// <summary>The shapes that all drawings share: content/kit.svg.</summary>
internal static class Kit
{
    private static readonly Lock s_lock = new();
    private static Dictionary<string, XElement>? s_macros;

    public static IReadOnlyDictionary<string, XElement> Macros
    {
        get
        {
            lock (s_lock)
                return s_macros ??= Read();
        }
    }

    /// <summary>The shared macros, and those that a drawing has of its own.</summary>
    public static IReadOnlyDictionary<string, XElement> MacrosFor(XElement drawing)
    {
        var own = MacrosIn(drawing);
        if (own.Count == 0)
            return Macros;
        foreach (var (name, macro) in Macros)
            own.TryAdd(name, macro);
        return own;
    }

    public static void Forget() => s_macros = null;

    private static Dictionary<string, XElement> Read()
    {
        string file = Path.Combine(Folders.Content, "kit.svg");
        return File.Exists(file) ? MacrosIn(XElement.Load(file)) : [];
    }

    private static Dictionary<string, XElement> MacrosIn(XElement drawing) =>
        drawing.Elements().Where(element => element.Name.LocalName == "macro").ToDictionary(macro => macro.Attribute("name")!.Value);
}
