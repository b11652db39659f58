using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Finds what is loaded by name: pictures, sounds, configurations, templates. Names may have folders: "Coloring/Outlines/cat".
/// The game's own folder goes before `content`, and that before other games' folders.
/// </summary>
public static class Assets
{
    // Readers stay when a host starts anew; what they have read does not. A type teaches itself on the thread that first uses it.
    private static readonly ConcurrentDictionary<Type, Func<Type, string, string, EngineObject?>> s_readers = [];
    private static readonly Dictionary<(Type Type, string Name, string Home), EngineObject> s_loaded = [];
    private static readonly Dictionary<EngineObject, int> s_held = [];
    private static readonly List<IUnderWay> s_underWay = [];

    /// <summary>Where names are looked up that code asks for: the folder of the active scene.</summary>
    internal static string Folder { get; set; } = "";

    /// <summary>Teaches a type: `read` gets the name and the folder of whoever asks ("" for none) and gives none for unknown names.</summary>
    public static void Reader<T>(Func<string, string, T?> read) where T : EngineObject => Reader(typeof(T), (_, name, folder) => read(name, folder));

    /// <summary>Teaches a type together with those that derive from it.</summary>
    internal static void Reader(Type type, Func<Type, string, string, EngineObject?> read) => s_readers[type] = read;

    public static T? Get<T>(string name) where T : EngineObject => (T?)Get(typeof(T), name, Folder);

    /// <summary>The same beside the running program, in a later frame. With Release the caller says that he needs it no longer.</summary>
    public static Operation<T> Load<T>(string name) where T : EngineObject
    {
        var type = typeof(T);
        string folder = Folder;
        // Its reader makes itself known here, and not on several threads at once.
        ReaderOf(type);
        bool isRead = IsLoaded(type, name, folder);
        Background<(EngineObject?, Raster?), T> load = null!;
        return load = Begin(() => isRead ? default : ReadAhead(type, name, folder), read =>
        {
            var (asset, pixels) = read;
            if (Get(type, name, folder, asset) is not T found)
                return null;
            if (found is Sprite { Slot: null } sprite)
                Pictures.Keep(sprite, pixels);
            s_held[found] = s_held.GetValueOrDefault(found) + 1;
            load.Releasing = () => LetGo(found);
            return found;
        });
    }

    /// <summary>Makes something on another thread and takes it over in a later frame.</summary>
    internal static Background<TMade, T> Begin<TMade, T>(Func<TMade> make, Func<TMade, T?> take)
    {
        var begun = new Background<TMade, T>(make, take);
        s_underWay.Add(begun);
        return begun;
    }

    public static bool Has<T>(string name) where T : EngineObject => Get<T>(name) != null;

    public static List<T> Loaded<T>() where T : EngineObject => [.. s_loaded.Values.OfType<T>().Distinct()];

    /// <summary>Forgets it, and frees the memory for its pixels. Whoever still shows it gets them back; whoever asks next reads the file again.</summary>
    public static void Release(EngineObject asset)
    {
        if (asset is Sprite sprite)
            Pictures.Drop(sprite);
        (asset as Texture)?.Free();
        foreach (var (key, _) in s_loaded.Where(pair => ReferenceEquals(pair.Value, asset)).ToArray())
            s_loaded.Remove(key);
        (asset as IDisposable)?.Dispose();
    }

    /// <summary>All data files with this ending, as full paths in a fixed order.</summary>
    public static IEnumerable<string> Files(string extension) => DataFiles.WithExtension(extension);

    /// <summary>The data file of this name that stands nearest to the folder, as a full path.</summary>
    public static string? File(string name, string folder, string extension) => DataFiles.Find(name, folder, extension);

    internal static IEnumerable<Task> UnderWay => s_underWay.Select(load => load.Making);

    internal static bool IsLoaded(Type type, string name, string folder) => s_loaded.TryGetValue((type, name, DataFiles.Home(name, folder)), out var known) && known != null;

    /// <summary>Once a frame: takes over what has been read meanwhile.</summary>
    internal static void Advance(bool waits)
    {
        // What is asked for now comes in a later frame.
        for (int i = 0, count = s_underWay.Count; i < count; i++)
            s_underWay[i].Advance(waits);
        s_underWay.RemoveAll(static load => load.IsDone);
    }

    /// <summary>Does on any thread what can be done there: reads the whole asset, paints a sprite, or reads the files that the asset is built from.</summary>
    internal static (EngineObject? Asset, Raster? Pixels) ReadAhead(Type type, string name, string folder)
    {
        if (type == typeof(Texture) || type == typeof(Sprite) || type == typeof(Mesh) || type == typeof(TextFile))
        {
            var asset = s_readers[type](type, name, folder);
            var sprite = asset as Sprite;
            (asset as Texture ?? sprite?.Slot?.Texture)?.Prepare();
            return (asset, sprite != null && Gpu.IsOpen && Drawing.IsSeen ? Pictures.Draw(sprite, Camera.UsualScale) : null);
        }
        foreach (string extension in new[] { ".template.yaml", ".asset.yaml" })
            if (File(name, folder, extension) is { } file)
                Engine.ReadAhead.Of(file).Wait();
        return default;
    }

    // The last caller who needed it takes it along.
    private static void LetGo(EngineObject asset)
    {
        if (!s_held.TryGetValue(asset, out int callers))
            return;
        s_held[asset] = callers - 1;
        if (callers > 1)
            return;
        s_held.Remove(asset);
        Release(asset);
    }

    /// <param name="read">Read already, on another thread.</param>
    internal static EngineObject? Get(Type type, string name, string folder, EngineObject? read = null)
    {
        var key = (type, name, DataFiles.Home(name, folder));
        if (s_loaded.TryGetValue(key, out var known) && known != null)
            return known;
        read ??= ReaderOf(type)(type, name, folder);
        if (read == null)
            return null;
        if (read is Asset { AssetName: "" } asset)
            asset.AssetName = name.Split('?')[0].Split('/')[^1];
        return s_loaded[key] = read;
    }

    /// <summary>All that comes from the files of this folder.</summary>
    internal static void Forget(string folder)
    {
        foreach (var asset in s_loaded.Where(pair => DataFiles.Home(pair.Key.Name, folder) != "").Select(pair => pair.Value).ToArray())
            Release(asset);
        DataAssets.Forget(folder);
        Scenes.ForgetFiles();
    }

    /// <summary>All is read anew from now on.</summary>
    internal static void Forget()
    {
        s_loaded.Clear();
        s_held.Clear();
        Addresses.Forget();
        DataFiles.RefreshAdded();
    }

    internal static void Reset()
    {
        Forget();
        s_underWay.Clear();
        Package.Reset();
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
