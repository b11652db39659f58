using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Finds what is loaded by name: pictures, sounds, configurations, templates. Names may have folders: "Coloring/Outlines/cat".
/// The game's own folder goes before `content`, and that before other games' folders.
/// </summary>
public static class Assets
{
    // Readers stay when a host starts anew; what they have read does not.
    private static readonly Dictionary<Type, Func<Type, string, string, EngineObject?>> s_readers = [];
    private static readonly Dictionary<(Type Type, string Name, string Home), EngineObject> s_loaded = [];

    /// <summary>Where names are looked up that code asks for: the folder of the active scene.</summary>
    internal static string Folder { get; set; } = "";

    /// <summary>Teaches a type: `read` gets the name and the folder of whoever asks ("" for none) and gives none for unknown names.</summary>
    public static void Reader<T>(Func<string, string, T?> read) where T : EngineObject => Reader(typeof(T), (_, name, folder) => read(name, folder));

    /// <summary>Teaches a type together with those that derive from it.</summary>
    internal static void Reader(Type type, Func<Type, string, string, EngineObject?> read) => s_readers[type] = read;

    public static T? Get<T>(string name) where T : EngineObject => (T?)Get(typeof(T), name, Folder);

    /// <summary>The same, in a later frame.</summary>
    public static Operation<T> Load<T>(string name) where T : EngineObject
    {
        string folder = Folder;
        var operation = new Operation<T>();
        operation.Rest = Finish;
        Loop.Post(Finish);
        return operation;

        void Finish()
        {
            if (operation.IsDone)
                return;
            T? found = null;
            try
            {
                found = (T?)Get(typeof(T), name, folder);
            }
            catch (Exception error)
            {
                Log.Error(error);
            }
            operation.End(found);
        }
    }

    public static bool Has<T>(string name) where T : EngineObject => Get<T>(name) != null;

    public static List<T> Loaded<T>() where T : EngineObject => [.. s_loaded.Values.OfType<T>().Distinct()];

    /// <summary>Forgets it: whoever asks next reads the file again.</summary>
    public static void Release(EngineObject asset)
    {
        foreach (var (key, _) in s_loaded.Where(pair => ReferenceEquals(pair.Value, asset)).ToArray())
            s_loaded.Remove(key);
        (asset as IDisposable)?.Dispose();
    }

    /// <summary>All data files with this ending, as full paths in a fixed order.</summary>
    public static IEnumerable<string> Files(string extension) => DataFiles.WithExtension(extension);

    /// <summary>The data file of this name that stands nearest to the folder, as a full path.</summary>
    public static string? File(string name, string folder, string extension) => DataFiles.Find(name, folder, extension);

    internal static EngineObject? Get(Type type, string name, string folder)
    {
        var key = (type, name, DataFiles.Home(name, folder));
        if (s_loaded.TryGetValue(key, out var known) && known != null)
            return known;
        var read = ReaderOf(type)(type, name, folder);
        if (read == null)
            return null;
        if (read is Asset { AssetName: "" } asset)
            asset.AssetName = name.Split('?')[0].Split('/')[^1];
        return s_loaded[key] = read;
    }

    /// <summary>All is read anew from now on.</summary>
    internal static void Forget()
    {
        s_loaded.Clear();
        Addresses.Forget();
        DataFiles.Refresh();
    }

    internal static void Reset()
    {
        Forget();
        Folder = "";
    }

    private static Func<Type, string, string, EngineObject?> ReaderOf(Type type)
    {
        // There types name their readers themselves.
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        for (var it = type; it != null; it = it.BaseType)
        {
            // A type teaches itself when it is first used.
            RuntimeHelpers.RunClassConstructor(it.TypeHandle);
            if (s_readers.TryGetValue(it, out var reader))
                return reader;
        }
        throw new InvalidOperationException($"Nobody reads files of the type {type.Name}");
    }
}
