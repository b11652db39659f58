using System.Text.RegularExpressions;
using MetaGame;
using Quarn.Bootstrap;
using Quarn.Core.Config;
using Quarn.Storage;
using Quarn.Storage.UserFiles;
using Quarn.Storage.UserModel;
using QuarnUser;
using QuarnUser.UserSaves;
using RodIroze.Games.ComparingNumbers;

namespace Tests.Game.Shell;

public class ProgramTests
{
    private Play _play;

    [SetUp]
    public void SetUp() => _play = Play.Scene("GamesStart");

    [TearDown]
    public void TearDown() => _play.Dispose();

    [Test]
    public void TheProgramStartsWithoutAskingAnyServer()
    {
        var scope = Scope.Of(Scenes.Find<BootstrapCoreInstaller>()!.Object);

        Assert.That(scope.Get<ICoreConfigService>().Status, Is.EqualTo(CoreConfigStatus.Install));
        Assert.That(scope.Get<IBootstrapService>().WaitInitialize().IsCompleted);
    }

    /// <summary>A record that is missing there would survive a reset of progress and never reach support.</summary>
    [Test]
    public void EverySaveIsListed()
    {
        var roots = Assets.Files(".template.yaml").Select(file => Templates.Find(Name(file), Path.GetDirectoryName(file)!)!)
            .Concat(Assets.Files(".scene.yaml").SelectMany(file => Draft.Scene(file, file)));
        var objects = roots.SelectMany(root => root.FindAll<LocalRecord>(inactive: true)).Select(record => record.FileName).Distinct().ToList();
        var records = Assets.Files(".asset.yaml").Select(file => Assets.Get(typeof(Asset), Name(file), Path.GetDirectoryName(file)!)).OfType<QuarnUserModelBase>();

        Assert.That(List(Assets.Get<UserFilesConfigLegacy>("UserFiles")!, "files"), Is.EquivalentTo(objects));
        Assert.That(List(Assets.Get<UserFilesConfig>("FrameworkFiles")!, "configs"), Is.EquivalentTo(records));
    }

    [TestCase("null")]
    [TestCase("-5")]
    [TestCase("2147483647")]
    [TestCase("9223372036854775807")]
    public void OddValuesInSavesStopNobody(string odd)
    {
        _play.Tap("Comparing");
        _play.Until(() => Scenes.Active == "ComparingNumbers" && Pointers.Enabled);
        Scope.Of(Scenes.Find<ComparingNumbersScenario>()!.Object).Get<CompletedGames>().Complete("ComparingNumbers");

        _play.Restart("GamesStart", meanwhile: () =>
        {
            foreach (string file in Directory.GetFiles(Folders.Saves, "*", SearchOption.AllDirectories).Where(file => !Path.HasExtension(file) && new FileInfo(file).Length > 0))
                File.WriteAllText(file, CryptHelper.Encrypt(Regex.Replace(CryptHelper.Decrypt(File.ReadAllText(file)), """(?<=[:\[,])(-?\d[\d.E+-]*|true|false|"[^"]*"(?!:))""", odd)));
        });
        _play.Until(() => Sight.Free("Comparing") != null);
        _play.Tap("Comparing");
        _play.Until(() => Scenes.Active == "ComparingNumbers" && Pointers.Enabled);
    }

    private static string Name(string file) => Path.GetFileName(file).Split('.')[0];

    private static System.Collections.IEnumerable List(Asset lists, string member) =>
        (System.Collections.IEnumerable)Members.Of(lists.GetType())[member].Get(lists)!;
}
