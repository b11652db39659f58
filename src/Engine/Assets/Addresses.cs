namespace Engine;

/// <summary>Pictures that code asks for by an address instead of a name: `addresses.csv` tells which picture each one means.</summary>
internal static class Addresses
{
    private static Dictionary<string, string>? s_pictures;

    /// <summary>The picture at the address, with further wishes on top of its own; anything else is a picture's name already.</summary>
    public static string Resolve(string name)
    {
        // Once: another thread may forget them meanwhile.
        var pictures = s_pictures ??= Load();
        int wishes = name.IndexOf('?');
        if (!pictures.TryGetValue(wishes < 0 ? name : name[..wishes], out string? picture))
            return name;
        return wishes < 0 ? picture : $"{picture}{(picture.Contains('?') ? '&' : '?')}{name[(wishes + 1)..]}";
    }

    public static void Forget() => s_pictures = null;

    private static Dictionary<string, string> Load()
    {
        string file = Path.Combine(Folders.Content, "addresses.csv");
        var pictures = new Dictionary<string, string>();
        foreach (string[] row in Csv.Load(file).Skip(1))
            if (row is [var address, var picture] && !pictures.TryAdd(address, picture))
                Log.Error($"The address '{address}' stands twice", file);
        return pictures;
    }
}
