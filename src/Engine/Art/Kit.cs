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

    public static void Forget() => s_macros = null;

    private static Dictionary<string, XElement> Read()
    {
        string file = Path.Combine(Folders.Content, "kit.svg");
        return File.Exists(file)
            ? XElement.Load(file).Elements().Where(element => element.Name.LocalName == "macro").ToDictionary(macro => macro.Attribute("name")!.Value)
            : [];
    }
}
