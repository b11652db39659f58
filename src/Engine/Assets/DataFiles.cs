namespace Engine;

/// <summary>
/// All data files of the program by name. Whoever asks finds what stands in its own folder first, then what all games share
/// (`content`), then the rest.
/// </summary>
internal static class DataFiles
{
    private static readonly string s_content = Normal(Folders.Content);
    private static readonly string s_games = Normal(Folders.SourceTree is { } tree ? Path.Combine(tree, "src") : Path.Combine(AppContext.BaseDirectory, "games"));
    private static readonly HashSet<string> s_more = [];
    private static readonly Lock s_lock = new();
    private static Names? s_index;

    private static Names Index
    {
        get
        {
            lock (s_lock)
                return s_index ??= new Names([.. s_more.Append(s_content).Append(s_games).SelectMany(Below)]);
        }
    }

    /// <summary>Tests bring files of their own.</summary>
    public static void AddFolder(string folder)
    {
        s_more.Add(Normal(folder));
        Refresh();
    }

    public static void RemoveFolder(string folder)
    {
        s_more.Remove(Normal(folder));
        Refresh();
    }

    /// <summary>Files may have come or gone.</summary>
    public static void Refresh()
    {
        lock (s_lock)
            s_index = null;
    }

    /// <summary>The full path, or none. The name may begin with folders.</summary>
    public static string? Find(string name, string folder, string extension)
    {
        string wanted = name + extension;
        string? best = null;
        int bestRank = int.MaxValue;
        foreach (string file in Index.ByName[wanted[(wanted.LastIndexOf('/') + 1)..]])
        {
            if (!EndsWith(file, wanted))
                continue;
            int rank = Rank(file, folder, wanted);
            if (rank >= bestRank)
                continue;
            best = file;
            bestRank = rank;
        }
        return best;
    }

    /// <summary>The folder whose own files decide what a name means there, or "" where it means the same for everybody.</summary>
    public static string Home(string name, string folder)
    {
        if (folder.Length == 0)
            return "";
        string below = folder + "/";
        foreach (string part in name.Split('?')[0].Split('/'))
            foreach (string file in Index.ByStem[part])
                if (file.StartsWith(below, StringComparison.Ordinal))
                    return folder;
        return "";
    }

    public static IEnumerable<string> WithExtension(string extension) =>
        Index.All.Where(file => file.EndsWith(extension, StringComparison.Ordinal)).Order(StringComparer.Ordinal);

    private static bool EndsWith(string file, string wanted) =>
        file.Length > wanted.Length && file[^(wanted.Length + 1)] == '/' && file.EndsWith(wanted, StringComparison.Ordinal);

    // 0: in the asking folder or below it; then directly in one of the folders above it; then shared; then other games'.
    private static int Rank(string file, string folder, string wanted)
    {
        if (folder.Length > 0)
        {
            if (file.StartsWith(folder + "/", StringComparison.Ordinal))
                return 0;
            int rank = 1;
            for (string? above = Parent(folder); above != null && above.Length > s_games.Length; above = Parent(above), rank++)
                if (file.Length == above.Length + 1 + wanted.Length && file.StartsWith(above + "/", StringComparison.Ordinal))
                    return rank;
        }
        return file.StartsWith(s_content + "/", StringComparison.Ordinal) ? 1000 : 2000;
    }

    private static string? Parent(string folder) => folder.LastIndexOf('/') is var cut and > 0 ? folder[..cut] : null;

    private static IEnumerable<string> Below(string folder)
    {
        if (!Directory.Exists(folder))
            yield break;
        foreach (string file in Directory.EnumerateFiles(folder).Where(file => !file.EndsWith(".cs", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
            yield return Normal(file);
        foreach (string below in Directory.EnumerateDirectories(folder).Order(StringComparer.Ordinal))
            if (Path.GetFileName(below) is not ("bin" or "obj" or "node_modules"))
                foreach (string file in Below(below))
                    yield return file;
    }

    private static string Normal(string path) => Path.GetFullPath(path).Replace('\\', '/').TrimEnd('/');

    private sealed class Names(string[] files)
    {
        public readonly string[] All = files;
        public readonly ILookup<string, string> ByName = files.ToLookup(file => Path.GetFileName(file));
        public readonly ILookup<string, string> ByStem = files.ToLookup(file => Path.GetFileName(file).Split('.')[0]);
    }
}
