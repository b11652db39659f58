/*
 * Works out, in its constructor, which package each file of a program goes into; it writes and
 * deletes nothing itself. Every file that is wanted from the program gets one AssetReference, in
 * which AddGames and then AddBundle note who wants it. Its BundleName is settled only when all of
 * them have spoken, so PackageOf spreads the files afterwards, and Connect then links each package
 * of games to the others that hold its files. A description that breaks a rule ends in an
 * InvalidDataException, before there is a plan to act on.
 */
namespace Quarn.ContentPackages;

/// <summary>Decides which file goes into which package. Each goes into one; what several games want, all of them find in another package that they need.</summary>
internal sealed class PackingPlan
{
    /// <summary>
    /// By path from the program's folder, with '/'. An entry here means that the file leaves the
    /// program.
    /// </summary>
    private readonly Dictionary<string, AssetReference> _references = [];
    private readonly Dictionary<string, PackageContents> _packages = [];
    private readonly ProgramFolder _program;

    /// <param name="folder">Where the description lies.</param>
    public PackingPlan(ContentPackagesConfig config, ProgramFolder program, string folder)
    {
        _program = program;
        var games = config.ContentPackages.FindAll(package => package.Enabled);
        // The order of the description counts: the first package to want a file gives a shared
        // package its name, and a Filter passes over scenes that earlier packages took.
        foreach (var package in games)
            AddGames(package);
        foreach (var bundle in config.CustomBundles)
            AddBundle(bundle, folder);
        CheckFolders();
        foreach (var reference in _references.Values)
            PackageOf(reference).Files.Add(reference.Path, program.PathOf(reference.Path));
        foreach (var package in games)
            Connect(package);
        program.CheckNobodyMisses(_references.Keys);
    }

    public IReadOnlyCollection<PackageContents> Packages => _packages.Values;

    /// <summary>What the program no longer needs then.</summary>
    public IReadOnlyCollection<string> Leaving => _references.Keys;

    private void AddGames(ContentPackage package)
    {
        var contents = Begin(package.Name, package.BundleType);
        foreach (string scene in ScenesOf(package))
        {
            string name = ProgramFolder.NameOf(scene);
            if (_references.TryGetValue(scene, out var known))
                throw new InvalidDataException($"The scene '{name}' stands in the packages '{known.MasterPackage!.Name}' and '{package.Name}'");
            // Others are used from elsewhere too, and open without asking whether they are here.
            if (!_program.IsGame(name))
                throw new InvalidDataException($"'{name}' must stay in the program: only learning games and mini games can leave it");
            contents.Scenes.Add(name);
            foreach (string file in _program.FilesWith(scene))
                Reference(file).AddPackage(package);
        }
        if (contents.Scenes.Count == 0)
            throw new InvalidDataException($"The package '{package.Name}' has no scenes");
        foreach (string file in package.Files.SelectMany(_program.FilesLike))
            Reference(file).AddPackage(package);
    }

    private void AddBundle(CustomAssetBundle bundle, string folder)
    {
        var contents = Begin(bundle.Name, bundle.BundleType);
        foreach (string file in bundle.Files.SelectMany(_program.FilesLike))
        {
            var reference = Reference(file);
            // Two patterns of one bundle may meet in the same file; only the claim of another
            // bundle is refused.
            if (reference.UsedInCustomBundle is { } other && other != bundle)
                throw new InvalidDataException($"'{file}' stands in the packages '{other.Name}' and '{bundle.Name}'");
            reference.UsedInCustomBundle = bundle;
        }
        // Connect finds needs only through files that a game's package wants, so without such a
        // file nothing would lead to this bundle. One that has only a Folder passes.
        if (bundle.Files.Count > 0 && !_references.Values.Any(reference => reference.UsedInCustomBundle == bundle && reference.UsedInPackages.Count > 0))
            throw new InvalidDataException($"No game would open the package '{bundle.Name}': list what a game uses of it under the game's `files` too");
        if (bundle.Folder == "")
            return;
        string own = Path.Combine(folder, bundle.Folder);
        if (!Directory.Exists(own))
            throw new InvalidDataException($"There is no folder '{own}' for the package '{bundle.Name}'");
        // These get no reference: they go straight into the package, and nothing is deleted from
        // the program for them.
        foreach (string file in ProgramFolder.FilesBelow(own))
            contents.Files.Add(file, Path.Combine(own, file));
    }

    /// <summary>
    /// The slash put behind StartWith keeps `Game/Learn` from taking `games/Game/Learning/` too.
    /// The array settles the choice before AddGames adds to _references.
    /// </summary>
    private IEnumerable<string> ScenesOf(ContentPackage package) => package.Scenes.Select(_program.SceneFile)
        .Concat(package.Filter is { StartWith: var start } ? _program.GameScenes.Where(scene => scene.StartsWith($"games/{start.TrimEnd('/')}/", StringComparison.Ordinal) && !_references.ContainsKey(scene)) : [])
        .Distinct().ToArray();

    // A scene that stays behind would miss its pictures.
    private void CheckFolders()
    {
        // FilesWith leaves out the other scenes of a folder, so a second scene there isn't taken
        // along with the first. It is noticed here because the files around it already have
        // references.
        foreach (string scene in _program.GameScenes.Where(scene => !_references.ContainsKey(scene)))
            if (_program.FilesWith(scene).FirstOrDefault(_references.ContainsKey) is { } gone)
                throw new InvalidDataException($"The scene '{ProgramFolder.NameOf(scene)}' shares its folder with '{_references[gone].MasterPackage?.Name}': list it there too, or in another package");
    }

    private void Connect(ContentPackage package)
    {
        var contents = _packages[package.Name];
        contents.Needs.UnionWith(_references.Values.Where(reference => reference.UsedInPackages.Contains(package)).Select(PackageOf).Where(needed => needed != contents));
        // PackageOf makes a shared package built-in as soon as one built-in package uses it, so
        // only a custom bundle can fail here.
        if (contents.IsBuildIn && contents.Needs.FirstOrDefault(needed => !needed.IsBuildIn) is { } later)
            throw new InvalidDataException($"The package '{package.Name}' comes with the program, so '{later.Name}', which it needs, must come with it too: `bundleType: BuildIn`");
    }

    private PackageContents PackageOf(AssetReference reference)
    {
        if (_packages.TryGetValue(reference.BundleName, out var known))
            return known;
        // Several groups of games can meet under one name: with `hotel` listed first, what it
        // shares with `ship` and what it shares with `zoo` both go into `hotel_shared`. So all
        // references of that name are asked, not just the one at hand.
        bool isBuildIn = _references.Values.Any(other => other.BundleName == reference.BundleName && other.UsedInPackages.Exists(package => package.BundleType == BundleType.BuildIn));
        return _packages[reference.BundleName] = new PackageContents(reference.BundleName, isBuildIn);
    }

    private PackageContents Begin(string name, BundleType type)
    {
        // Without '_', no package in the description can take a name like `hotel_shared`, which
        // PackageOf would find and fill as if it were the shared one.
        if (name == "" || !name.All(letter => char.IsAsciiLetterLower(letter) || char.IsAsciiDigit(letter) || letter == '-'))
            throw new InvalidDataException($"'{name}' is no name for a package: take small letters, digits and '-'");
        var contents = new PackageContents(name, type == BundleType.BuildIn);
        return _packages.TryAdd(name, contents) ? contents : throw new InvalidDataException($"There are two packages '{name}'");
    }

    private AssetReference Reference(string file) => _references.TryGetValue(file, out var known) ? known : _references[file] = new AssetReference(file);
}
