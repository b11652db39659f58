namespace Engine;

/// <summary>Assets that are written down in data files, or right where they are wanted.</summary>
internal static class DataAssets
{
    private static readonly Dictionary<string, Asset> s_byFile = [];

    /// <summary>The asset that a value names: by name, as a variant `{ of: fish, color: coral }`, or with its own contents.</summary>
    public static EngineObject Find(Type type, DataNode node)
    {
        if (node.Entries != null && node["of"] == null)
            return Make(type, node);
        string name = node.Text ?? (node.Entries != null
            ? $"{node["of"]}?{string.Join('&', node.Entries.Where(entry => entry.Key.Text != "of").Select(entry => $"{entry.Key}={entry.Value}"))}"
            : throw node.Error($"the name of a {type.Name} is wanted here"));
        EngineObject? found;
        try
        {
            found = Assets.Get(type, name, node.Folder);
        }
        catch (Exception error) when (error is not DataException)
        {
            throw node.Error(error.Message, error);
        }
        if (found is null)
            throw node.Error($"no {type.Name} '{name}'" + Nearest.Hint(name, NamesLike(type, name, node.Folder)));
        return type.IsInstanceOfType(found) ? found : throw node.Error($"'{name}' is a {found.GetType().Name}, not a {type.Name}");
    }

    public static Asset? Read(Type type, string name, string folder)
    {
        if (Assets.File(name, folder, ExtensionOf(type)) is not { } file)
            return null;
        if (s_byFile.TryGetValue(file, out var known))
            return known;
        var content = DataNode.Of(file);
        if (ExtensionOf(type) != ".asset.yaml")
            return s_byFile[file] = Make(type, content);
        if (content.Entries is not [var (key, values)])
            throw content.Error("this file holds the name of its type and its values: `PatternsConfig: { ... }`");
        var asset = (Asset)Activator.CreateInstance(DataTypes.Asset(key), nonPublic: true)!;
        asset.AssetName = Path.GetFileName(file).Split('.')[0];
        // Known before it is filled: two may name each other.
        s_byFile[file] = asset;
        try
        {
            Fill(asset, values);
        }
        catch
        {
            s_byFile.Remove(file);
            throw;
        }
        return asset;
    }

    /// <summary>The same objects take their values from the files again, since the whole program may hold them.</summary>
    public static void Refresh()
    {
        foreach (var (file, asset) in s_byFile.ToArray())
            if (!file.EndsWith(".asset.yaml", StringComparison.Ordinal))
                s_byFile.Remove(file);
            else if (DataNode.Of(file).Entries is [var (_, values)])
                Fill(asset, values);
    }

    public static void Forget() => s_byFile.Clear();

    public static void Forget(string folder)
    {
        foreach (string file in s_byFile.Keys.Where(file => file.StartsWith(folder + "/", StringComparison.Ordinal)).ToArray())
            s_byFile.Remove(file);
    }

    private static IEnumerable<string> NamesLike(Type type, string name, string folder)
    {
        var files = Assets.Files("").Select(file => Path.GetFileName(file).Split('.')[0]);
        return type == typeof(Sprite) || type == typeof(Mesh) ? files.Concat(Pictures.NamesLike(name, folder)) : files;
    }

    private static string ExtensionOf(Type type) => type == typeof(Machine) ? ".animator.yaml" : type == typeof(Material) ? ".material.yaml" : ".asset.yaml";

    private static Asset Make(Type type, DataNode content)
    {
        if (type == typeof(Material))
            return MakeMaterial(content);
        if (type == typeof(Machine))
            return MachineReader.Read(content);
        if (type.IsAbstract)
            throw content.Error($"a {type.Name} can't be written down here; name its file");
        var asset = (Asset)Activator.CreateInstance(type, nonPublic: true)!;
        Fill(asset, content);
        return asset;
    }

    private static void Fill(Asset asset, DataNode values)
    {
        DataValues.Fill(asset, values, null);
        foreach (var member in Members.Required(asset.GetType()))
            if (member.Get(asset) == null)
                throw values.Error($"{member.Name} is empty; it needs a {member.Type.Name}");
        asset.Load();
    }

    private static Material MakeMaterial(DataNode content)
    {
        var material = new Material((content["shader"] ?? throw content.Error("a material names its 'shader'")).Text!);
        foreach (var (key, value) in content.Entries!)
        {
            string name = key.Text!;
            if (name == "shader")
                continue;
            if (value.Items != null)
                material.Set(name, DataValues.Vector(value, 2, 4));
            else if (float.TryParse(value.Text, System.Globalization.CultureInfo.InvariantCulture, out float number))
                material.Set(name, number);
            else if (value.Text!.StartsWith('#') || Color.Names.Contains(value.Text))
                material.Set(name, Color.Parse(value.Text));
            else
                material.Set(name, (Texture)Find(typeof(Texture), value));
        }
        return material;
    }
}
