using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Reads on other threads what a data file names: templates, configurations, drawings, and what these name in turn. Whoever then builds from
/// the file finds everything read. Mistakes are left to the building, which knows where they stand.
/// </summary>
internal static class ReadAhead
{
    private static readonly ConcurrentDictionary<string, Lazy<Task>> s_begun = new();

    /// <summary>Ends when all is read.</summary>
    // Listed before it begins: two files that name each other would wait for each other otherwise.
    public static Task Of(string file) => s_begun.GetOrAdd(file, static file => new Lazy<Task>(() => Task.Run(() => ReadAsync(file)))).Value;

    public static IEnumerable<Task> Begun => s_begun.Values.Select(begun => begun.Value);

    public static void Forget() => s_begun.Clear();

    private static async Task ReadAsync(string file)
    {
        try
        {
            var content = DataNode.Of(file);
            var named = new HashSet<string>();
            AddNames(content, named);
            var drawings = named.Select(name => Task.Run(() => Pictures.ReadAhead(name, content.Folder)));
            // Two files may name each other: only those are waited for that begin here.
            var files = named.SelectMany(name => FilesOf(name, content.Folder)).Where(other => !s_begun.ContainsKey(other)).Select(Of);
            await Task.WhenAll([.. drawings, .. files]);
        }
        catch (Exception)
        {
            // See above.
        }
    }

    private static void AddNames(DataNode node, HashSet<string> named)
    {
        if (node.Text is { Length: > 0 and < 80 } text && !text.Contains(' '))
            named.Add(text);
        foreach (var item in node.Items ?? [])
            AddNames(item, named);
        foreach (var (key, value) in node.Entries ?? [])
        {
            // What can be set on a component takes a while to find out.
            if (key.Text is { Length: > 0 } name && char.IsUpper(name[0]) && DataTypes.IsComponent(name))
                _ = Members.Of(DataTypes.Component(name, key));
            AddNames(value, named);
        }
    }

    private static IEnumerable<string> FilesOf(string name, string folder)
    {
        string[] endings = name.EndsWith(".template", StringComparison.Ordinal) ? [".yaml"] : [".template.yaml", ".asset.yaml"];
        return endings.Select(ending => Assets.File(name, folder, ending)).OfType<string>();
    }
}
