using System.IO.Compression;
using AssetBundles;
using MetaGame;
using Quarn.Download.AssetBundleRuntime;

namespace Tests.Game.Shell;

/// <summary>What a package that comes with the program may change of its services.</summary>
public class ProjectContextTests
{
    private const string Partner = "use: interface/ParentalDialog\nobjects: { Ribbon: { Picture: { sprite: star } } }\n";

    private const string Context = """
        use: Program
        BootstrapDialogsInstaller: { dialogsTemplates: [MessageDialog.template, ParentalDialog.template, CrossPromoOfferDialog.template, CrossPromoAppsDialog.template] }
        Games/EduGameRunner: { progressTimeout: 7 }

        """;

    private string _folder;
    private Play _play;

    private static object? Timeout => Members.Of(typeof(EduGameRunner))["progressTimeout"].Get(Scenes.FindAll<EduGameRunner>().Single());

    [SetUp]
    public void SetUp()
    {
        _folder = Directory.CreateTempSubdirectory("quarn-config").FullName;
        _play = Play.Scene("GamesStart");
        _play.Until(() => Pointers.Enabled);
    }

    [TearDown]
    public void TearDown()
    {
        DataFiles.RemoveFolder(_folder);
        Directory.Delete(_folder, recursive: true);
        _play.Dispose();
    }

    [Test]
    public void APackageChangesADialogAndAValue()
    {
        Start(Context, Partner);
        _play.Tap("Gear");
        _play.Until(() => Sight.Find("ParentalDialog/Ribbon") != null);

        Assert.That(Timeout, Is.EqualTo(7));

        // A game may need the same package.
        var package = new AssetBundleRuntimeInfo("config.zip");
        package.Load(new DefaultAssetBundleRuntimePathResolver()).Wait();
        package.Unload();
        Assert.That(Package.Opened, Has.Count.EqualTo(1));
    }

    [TestCase("use: Program\nGames/EduGameRunner: { progresTimeout: 7 }", Partner, "progresTimeout", TestName = "A wrong name")]
    [TestCase("use: Program\nEvilService:", Partner, "EvilService", TestName = "An unknown type")]
    [TestCase("use: Program\nParentalQuestionProviderInstaller: none", Partner, "lacks ParentalQuestionProviderInstaller", TestName = "Services are missing")]
    [TestCase("use: Program\nRootInstaller: { dialogBox: ParentalDialog.template }", "use: DialogBox\nSplashSoundController:", "SplashSoundController", TestName = "A dialog that can't be made")]
    [TestCase("use: Program\nBootstrapDialogsInstaller: { dialogsTemplates: [MessageDialog.template] }", Partner, "ParentalDialog", TestName = "The question for grown-ups is missing")]
    [TestCase("use: Program\nactive: false", Partner, "switched off", TestName = "All is switched off")]
    [TestCase("use: [", Partner, "ProjectContext", TestName = "No YAML")]
    [TestCase(null, Partner, "", TestName = "No package")]
    public void WhateverIsWrongTheProgramStartsWithItsOwn(string? context, string partner, string complaint)
    {
        Start(context, partner);
        _play.Tap("Gear");
        _play.Until(() => Sight.Find("ParentalDialog") != null);

        Assert.That(Timeout, Is.Zero);
        Assert.That(string.Join('\n', _play.TakeErrors()), Does.Contain(complaint));
    }

    private void Start(string? context, string partner)
    {
        string config = Path.Combine(_folder, "config"), file = Path.Combine(_folder, "config.zip");
        Directory.CreateDirectory(config);
        File.WriteAllText(Path.Combine(config, "ProjectContext.template.yaml"), context);
        File.WriteAllText(Path.Combine(config, "ParentalDialog.template.yaml"), partner);
        if (context == null)
            File.WriteAllText(file, "no zip");
        else
            ZipFile.CreateFromDirectory(config, file);
        Directory.Delete(config, recursive: true);
        File.WriteAllText(Path.Combine(_folder, "Downloads.asset.yaml"), $"DownloadConfig: {{ buildInPath: \"{_folder}\", checkInternetConfig: DownloadsInternet, buildInfo: BuildInfo }}");
        DataFiles.AddFolder(_folder);
        _play.Restart("SplashSound");
        _play.Until(() => Scenes.Active == "GamesStart" && Pointers.Enabled);
    }
}
