/*
 * Lists the files below `games/` and `content/` once, in the constructor, and answers from that
 * list which scenes there are, what goes along with them and what a pattern stands for. On the way
 * ReadScenes opens tables and settings to learn which scenes belong to games and which settings
 * must stay. PackingPlan asks for all this while it plans. Remove alone changes the disk and
 * belongs at the end, since the list still holds the names of deleted files.
 */
using System.Text.RegularExpressions;

namespace Quarn.ContentPackages;

/// <summary>A program ready for players, out of which games are taken into packages. Its files are named by their way from its folder.</summary>
internal sealed class ProgramFolder
{
    private const string Games = "games/", Content = "content/", SceneEnding = ".scene.yaml", ConfigEnding = ".asset.yaml";

    private readonly string _folder;
    private readonly string[] _files;
    /// <summary>
    /// _configs has paths as in _files, _gamesScenes bare names as NameOf gives them.
    /// </summary>
    private readonly HashSet<string> _configs = [], _gamesScenes = [];

    public ProgramFolder(string folder)
    {
        _folder = folder;
        string version = Path.Combine(folder, "version.txt");
        if (!File.Exists(version) || !Directory.Exists(Path.Combine(folder, Games)))
            throw new InvalidDataException($"There is no program in '{folder}'. `dotnet publish src/Game -o {folder}` puts one there");
        Version = File.ReadAllText(version).Trim();
        _files = [.. new[] { Games, Content }.SelectMany(part => FilesBelow(Path.Combine(folder, part)).Select(file => part + file))];
        foreach (string file in _files)
            ReadScenes(file);
    }

    public string Version { get; }

    public IEnumerable<string> Scenes => _files.Where(file => file.EndsWith(SceneEnding, StringComparison.Ordinal));

    /// <summary>Those of games, which share their folders with nobody.</summary>
    public IEnumerable<string> GameScenes => Scenes.Where(scene => !Array.Exists(DataFiles.Shared, folder => scene.StartsWith($"{Games}{folder}/", StringComparison.Ordinal)));

    /// <summary>
    /// With '/' on every system, the comparisons with `games/` and `content/` hold on Windows too;
    /// ordinal order doesn't depend on the machine's language.
    /// </summary>
    public static IEnumerable<string> FilesBelow(string folder) => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order(StringComparer.Ordinal);

    /// <summary>
    /// Cuts off as many letters as the ending has, so it must get the path of a scene:
    /// `games/Game/Mini/Ship/ship.scene.yaml` gives `ship`.
    /// </summary>
    public static string NameOf(string scene) => Path.GetFileName(scene)[..^SceneEnding.Length];

    public string PathOf(string file) => Path.Combine(_folder, file);

    public string SceneFile(string name) => GameScenes.FirstOrDefault(file => NameOf(file) == name)
        ?? throw new InvalidDataException($"There is no game with the scene '{name}' in {_folder}{Nearest.Hint(name, GameScenes.Select(NameOf))}");

    /// <summary>Whether it belongs to a learning game or a mini game.</summary>
    public bool IsGame(string scene) => _gamesScenes.Contains(scene);

    /// <summary>What goes along with a scene: its game's folder, but for what the village must know before.</summary>
    public IEnumerable<string> FilesWith(string scene)
    {
        // games/Game/Mini/Ship/
        string game = string.Join('/', scene.Split('/').Take(4)) + "/";
        // Other scenes in the folder are left out, or PackingPlan would find them taken already
        // when their own turn comes, and refuse them.
        return _files.Where(file => file.StartsWith(game, StringComparison.Ordinal) && !file.EndsWith(".meta.csv", StringComparison.Ordinal)
            && !file.EndsWith(".tasks.csv", StringComparison.Ordinal) && !_configs.Contains(file)
            && (file == scene || !file.EndsWith(SceneEnding, StringComparison.Ordinal)));
    }

    /// <summary>What lies in `content` by such a name.</summary>
    public string[] FilesLike(string pattern)
    {
        var wanted = new Regex($"^{Regex.Escape(pattern.TrimEnd('/')).Replace("\\*", "[^/]*")}(/|$)");
        var found = _files.Where(file => file.StartsWith(Content, StringComparison.Ordinal) && wanted.IsMatch(file)).ToArray();
        return found.Length > 0 ? found : throw new InvalidDataException($"There is nothing like '{pattern}' in {_folder}/content");
    }

    /// <summary>Says it where something that stays in the program names a file that shall leave it.</summary>
    public void CheckNobodyMisses(IReadOnlyCollection<string> leaving)
    {
        // Nobody else uses what lies in a game's folder.
        var names = leaving.Where(file => file.StartsWith(Content, StringComparison.Ordinal)).ToLookup(file => Path.GetFileName(file).Split('.')[0]);
        if (names.Count == 0)
            return;
        // Whole words are compared with file names up to their first dot: `hotel-1` in a table
        // that stays holds back `content/voices/en/hotel-1.ogg`. An ordinary word does so too if a
        // leaving file is called like it.
        foreach (string file in _files.Except(leaving).Where(file => Path.GetExtension(file) is ".yaml" or ".csv"))
            foreach (Match word in Regex.Matches(File.ReadAllText(PathOf(file)), @"[\w-]+"))
                if (names[word.Value].FirstOrDefault() is { } missed)
                    throw new InvalidDataException($"'{missed}' must stay in the program: {file} names it");
    }

    public void Remove(IEnumerable<string> files)
    {
        foreach (string file in files)
        {
            File.Delete(PathOf(file));
            // Climbs as long as folders are empty. It ends at the program's folder at the latest,
            // where `version.txt` lies, which the constructor insists on.
            for (string folder = Path.GetDirectoryName(PathOf(file))!; !Directory.EnumerateFileSystemEntries(folder).Any(); folder = Path.GetDirectoryName(folder)!)
                Directory.Delete(folder);
        }
    }

    private void ReadScenes(string file)
    {
        if (file.EndsWith("/Minigames.meta.csv", StringComparison.Ordinal))
        {
            var rows = Csv.Read(Csv.TextOf(PathOf(file)), file);
            // Either column may be missing, and rows may be too short to reach it. One cell can
            // hold several scenes, one to a line.
            foreach (string column in new[] { "Scenes", "MenuScene" })
                if (Array.IndexOf(rows[0], column) is >= 0 and var at)
                    _gamesScenes.UnionWith(rows.Skip(1).Where(row => at < row.Length).SelectMany(row => row[at].Split('\n', StringSplitOptions.TrimEntries)));
        }
        else if (file.EndsWith(ConfigEnding, StringComparison.Ordinal) && DataNode.Of(PathOf(file)).Entries is [var (type, values)] && type.Text == "MiniGameConfig")
        {
            // Being listed here keeps the file out of FilesWith, so it stays in the program when
            // its game leaves.
            _configs.Add(file);
            _gamesScenes.UnionWith(new[] { values["scene"]?.Text, values["scenePraise"]?.Text }.OfType<string>());
        }
    }
}
