namespace Engine;

/// <summary>The layers' names, from content/layers.yaml.</summary>
internal static class Layers
{
    private static Dictionary<string, int>? s_byName;

    private static Dictionary<string, int> ByName => s_byName ??= Read();

    public static int? Find(string name) => ByName.TryGetValue(name, out int index) ? index : null;

    public static int Index(DataNode name) => Find(name.Text ?? "") ?? (int.TryParse(name.Text, out int index)
        ? index
        : throw name.Error($"no layer '{name}'; there are {string.Join(", ", ByName.Keys)}"));

    public static void Forget() => s_byName = null;

    private static Dictionary<string, int> Read() => Assets.File("layers", "", ".yaml") is { } file
        ? DataNode.Of(file).Map("names with their numbers are wanted here").ToDictionary(layer => layer.Key.Text!, layer => (int)DataValues.Number(layer.Value))
        : [];
}
