using AssetBundles;
using MetaGame.MiniGames;
using Quarn.ContentPackages;
using Quarn.Download;
using Quarn.Download.AssetBundleRuntime;
using Quarn.Download.UI;
using Tests.Framework.Downloads;

namespace Tests.Game.Shell;

public class PackagedGameTests
{
    [TearDown]
    public void End() => (SceneManagerProxy.defaultInstance, AssetBundleUtils.pathResolver) = (new DefaultScenesManager(), new DefaultAssetBundleRuntimePathResolver());

    // A real game is taken out, served, fetched, and opened like all others.
    [Test]
    public void AGameThatArrivesLaterOpensLikeAllOthers()
    {
        string made = Directory.CreateTempSubdirectory("quarn-game").FullName, winter = Path.Combine(made, "Winter");
        Directory.CreateDirectory(winter);
        foreach (string file in Directory.GetFiles(Path.GetDirectoryName(Assets.File("Hats", "", ".scene.yaml"))!))
            if (!file.EndsWith(".meta.csv") && !file.EndsWith(".tasks.csv"))
                File.Copy(file, Path.Combine(winter, Path.GetFileName(file).Replace("Hats.scene", "WinterHats.scene")));
        PackageWriter.Write(Path.Combine(made, "out"), "1.4.27", winter);
        using var server = new PackageServer();
        foreach (string file in Directory.GetFiles(Path.Combine(made, "out")))
            server.Files[Path.GetFileName(file)] = File.ReadAllBytes(file);

        string data = Path.Combine(made, "data");
        Directory.CreateDirectory(data);
        File.WriteAllText(Path.Combine(data, "TestInternet.asset.yaml"), $"CheckInternetConfig: {{ checkInternetUrl: \"{server.Address}/check\" }}");
        File.WriteAllText(Path.Combine(data, "TestBuild.asset.yaml"), "BuildInfo: { major: 1, minor: 4, internalBuildIndex: 27 }");
        File.WriteAllText(Path.Combine(data, "TestDownloads.asset.yaml"), $"DownloadConfig: {{ bundlesUri: \"{server.Address}\", checkInternetConfig: TestInternet, buildInfo: TestBuild }}");
        DataFiles.AddFolder(data);
        try
        {
            using var play = Play.Scene("Meadow");
            Assert.That(Scenes.Load("WinterHats"), Is.Null);
            var config = Assets.Get<DownloadConfig>("TestDownloads")!;
            // Its list came with the program, it itself didn't.
            var manifest = new DownloadManifest();
            manifest.LoadJson(System.Text.Encoding.UTF8.GetString(server.Files["files.manifest"]));
            var resolver = new AssetBundleRuntimePathResolver(manifest, config.bundlesBuildInPath, DownloadConfig.bundlesDownloadPath);
            SceneManagerProxy.defaultInstance = new AssetsBundlesScenesManager(new AssetBundlesBroker(manifest, resolver));
            Assert.That(SceneManagerProxy.defaultInstance.IsSceneAvailable("WinterHats"), Is.False);

            var controller = Scope.Of(Scenes.Roots("Meadow")[0]).Get<DownloadController>();
            Members.Of(controller.GetType())["downloadConfig"].Set(controller, config);
            server.Code = 500;
            var answer = controller.PrepareRunScene("WinterHats");
            play.Tap("FetchQuestion/Yes");
            play.Await(() => Sight.Free("FetchNote/Ok") != null);
            play.Tap("FetchNote/Ok");
            Assert.That((answer.IsCompleted, Clock.Scale), Is.EqualTo((false, 0f)), "asks again, and the game waits");
            server.Code = null;
            play.Tap("FetchQuestion/Yes");
            play.Await(() => answer.IsCompleted);
            play.Wait(0.1f);
            Assert.That((answer.Result, Clock.Scale), Is.EqualTo((true, 1f)));

            var load = SceneManagerProxy.defaultInstance.LoadAsync(new LoadSceneArgs("WinterHats"));
            play.Await(() => load.IsCompleted);
            Assert.That((Scenes.Active, Scenes.FindAll<RodIrozEcenario>().Count, Package.Opened.Count), Is.EqualTo(("WinterHats", 1, 1)));

            var back = SceneManagerProxy.defaultInstance.LoadAsync(new LoadSceneArgs("Meadow"));
            play.Await(() => back.IsCompleted);
            Assert.That(Package.Opened, Is.Empty, "closed when nobody needs it");
        }
        finally
        {
            DataFiles.RemoveFolder(data);
            Directory.Delete(made, recursive: true);
        }
    }
}
