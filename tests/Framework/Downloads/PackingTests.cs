using AssetBundles;
using Quarn.Download;
using Quarn.Download.AssetBundleRuntime;

namespace Tests.Framework.Downloads;

public class PackingTests
{
    private PackedProgram _program;

    [SetUp]
    public void Start() => _program = new PackedProgram()
        .With("games/Game/Mini/Snow/Man.asset.yaml", "MiniGameConfig: { gameId: Man, scene: SnowMan }")
        .With("games/Game/Mini/Snow/Hill.asset.yaml", "MiniGameConfig: { gameId: Hill, scene: SnowHill }")
        .With("games/Game/Mini/Snow/SnowMan.scene.yaml", "objects: { Man: { use: SnowPart } }")
        .With("games/Game/Mini/Snow/SnowHill.scene.yaml", "objects: { Hill: { use: SnowPart } }")
        .With("games/Game/Mini/Snow/parts/SnowPart.template.yaml", "objects: { Inner: { use: Sparks } }")
        // All games have sparks, but these are its own.
        .With("games/Game/Mini/Snow/Sparks.template.yaml", "objects: { Flake: }")
        .With("games/Game/House/House.scene.yaml", "objects: { House: }")
        .With("games/Game/Shell/Village.scene.yaml", "objects: { House: }")
        .With("content/voices/en/snow-task.ogg", "brrr")
        .With("content/music/winter.ogg", "la la")
        .With("content/music/Music.template.yaml", "Tracks: [music/winter]");

    [TearDown]
    public void End()
    {
        _program.Dispose();
        (SceneManagerProxy.defaultInstance, AssetBundleUtils.pathResolver) = (new DefaultScenesManager(), new DefaultAssetBundleRuntimePathResolver());
    }

    [Test]
    public void WhatTwoGamesShareIsFetchedOpenedAndMissedWithEachOfThem()
    {
        var packages = _program.Pack("""
            contentPackages:
              - { name: man, scenes: [SnowMan], files: [content/voices/*/snow-*] }
              - { name: hill, scenes: [SnowHill] }
            """);
        Assert.That(packages.Select(it => $"{it.Name}: {string.Join(' ', it.Scenes)} {string.Join(' ', it.Needs.Select(needed => needed.Name))}"),
            Is.EquivalentTo(new[] { "man: SnowMan man_shared", "hill: SnowHill man_shared", "man_shared:  " }));
        Assert.That(_program.Report("man.txt").Split('\n', StringSplitOptions.TrimEntries), Is.EqualTo(new[] { "content/voices/en/snow-task.ogg", "games/Game/Mini/Snow/SnowMan.scene.yaml", "" }));
        Assert.That(Directory.GetFiles(Path.Combine(_program.Program, "games"), "*", SearchOption.AllDirectories).Select(Path.GetFileName), Is.EquivalentTo(new[] { "Man.asset.yaml", "Hill.asset.yaml", "House.scene.yaml", "Village.scene.yaml" }));

        using var user = new UserFolder();
        using var files = new DataFolder();
        using (var server = new PackageServer())
        {
            _program.PutOn(server);
            var config = Configure(files, server.Address);
            Assert.That(Available(), Is.EqualTo((false, false)));
            var sync = config.DownloadAssetBundles();
            World.Until(() => sync.IsCompleted);
            Assert.That(sync.Result.status, Is.EqualTo(LoadingAssetsStatus.Ok));
            Assert.That(Available(), Is.EqualTo((true, true)));
            Open("SnowMan");
        }

        // The next day, without internet.
        World.Reset();
        Configure(files, "http://127.0.0.1:9");
        Open("SnowHill");
        Assert.That(Package.Opened.Select(it => it.AssetName), Is.EquivalentTo(new[] { "hill", "man_shared" }));
        File.Delete(Path.Combine(DownloadConfig.bundlesDownloadPath, "man_shared.zip"));
        Assert.That(Available(), Is.EqualTo((false, false)), "a game without its pictures is fetched again");
        Assert.That(World.Errors, Is.Empty);
    }

    [Test]
    public void PackagesThatComeWithTheProgramNeedNoServer()
    {
        _program.Pack("""
            contentPackages:
              - { name: snow, filter: { startWith: Game/Mini }, bundleType: BuildIn }
            """);
        using var user = new UserFolder();
        using var files = new DataFolder();
        Configure(files, "");
        Assert.That(Available(), Is.EqualTo((true, true)));
        Open("SnowMan");
        Open("SnowHill");
        Assert.That(World.Errors, Is.Empty);
    }

    [TestCase("contentPackages: [{ name: a, scenes: [SnowMann] }]", "did you mean 'SnowMan'?")]
    [TestCase("contentPackages: [{ name: a, scene: [SnowMan] }]", "ContentPackage has no 'scene'; did you mean 'scenes'?")]
    [TestCase("contentPackages: [{ name: a, scenes: [SnowMan] }]", "The scene 'SnowHill' shares its folder with 'a'")]
    [TestCase("contentPackages: [{ name: a, scenes: [SnowMan, SnowHill] }, { name: b, scenes: [SnowMan] }]", "'SnowMan' stands in the packages 'a' and 'b'")]
    [TestCase("contentPackages: [{ name: a, scenes: [House] }]", "'House' must stay in the program")]
    [TestCase("contentPackages: [{ name: a, scenes: [Village] }]", "no game with the scene 'Village'")]
    [TestCase("contentPackages: [{ name: a, scenes: [SnowMan, SnowHill], files: [content/music/winter.ogg] }]", "'content/music/winter.ogg' must stay in the program: content/music/Music.template.yaml names it")]
    [TestCase("contentPackages: [{ name: a, scenes: [SnowMan, SnowHill], files: [content/voices/*/hail-*] }]", "nothing like 'content/voices/*/hail-*'")]
    [TestCase("contentPackages: [{ name: ../a, scenes: [SnowMan, SnowHill] }]", "'../a' is no name")]
    [TestCase("customBundles: [{ name: voices, files: [content/voices] }]", "No game would open the package 'voices'")]
    [TestCase("contentPackages: [{ name: a, bundleType: BuildIn, scenes: [SnowMan, SnowHill], files: [content/voices] }]\ncustomBundles: [{ name: voices, files: [content/voices] }]", "'voices', which it needs, must come with it too")]
    public void AMistakeInTheDescriptionIsToldAndChangesNothing(string description, string complaint)
    {
        string[] before = Directory.GetFiles(_program.Program, "*", SearchOption.AllDirectories);
        Assert.That(() => _program.Pack(description), Throws.Exception.With.Message.Contains(complaint));
        Assert.That(Directory.GetFiles(_program.Program, "*", SearchOption.AllDirectories), Is.EqualTo(before));
    }

    [Test]
    public void GamesAreTakenOutOnce()
    {
        _program.Pack("contentPackages: [{ name: a, scenes: [SnowMan, SnowHill] }]");
        Assert.That(() => _program.Pack("customBundles: []"), Throws.Exception.With.Message.Contains("Publish it again first"), "else its houses would ask for nothing");
    }

    private static (bool Man, bool Hill) Available() => (SceneManagerProxy.defaultInstance.IsSceneAvailable("SnowMan"), SceneManagerProxy.defaultInstance.IsSceneAvailable("SnowHill"));

    private static void Open(string scene)
    {
        var load = SceneManagerProxy.defaultInstance.LoadAsync(new LoadSceneArgs(scene));
        World.Until(() => load.IsCompleted);
        load.GetAwaiter().GetResult();
        Assert.That(Scenes.Roots(scene).Single().Children.Single().Children.Select(it => it.Name), Is.EqualTo(new[] { "Flake" }));
    }

    // As at each start of the program.
    private DownloadConfig Configure(DataFolder files, string server)
    {
        files.With("Internet.asset.yaml", "CheckInternetConfig:").With("Build.asset.yaml", "BuildInfo:")
            .With("Downloads.asset.yaml", $"DownloadConfig: {{ bundlesUri: \"{server}\", buildInPath: \"{_program.Bundles}\", checkInternetConfig: Internet, buildInfo: Build, patienceSeconds: 1 }}");
        var config = Assets.Get<DownloadConfig>("Downloads")!;
        config.Use(config.LoadBuildInAssetBundles().Result);
        return config;
    }
}
