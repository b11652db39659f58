using Quarn.Bootstrap;
using Quarn.Core.Config;
using Quarn.Storage.UserFiles;
using Quarn.Storage.UserModel;
using QuarnUser;
using QuarnUser.UserSaves;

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
        var objects = roots.SelectMany(root => root.FindAll<LocalRecord>(inactive: true)).Select(record => record.FileName).Distinct();
        var records = Assets.Files(".asset.yaml").Select(file => Assets.Get<Asset>(Name(file))).OfType<QuarnUserModelBase>();

        Assert.That(List(Assets.Get<UserFilesConfigLegacy>("UserFiles")!, "files"), Is.EquivalentTo(objects));
        Assert.That(List(Assets.Get<UserFilesConfig>("FrameworkFiles")!, "configs"), Is.EquivalentTo(records));
    }

    private static string Name(string file) => Path.GetFileName(file).Split('.')[0];

    private static System.Collections.IEnumerable List(Asset lists, string member) =>
        (System.Collections.IEnumerable)Members.Of(lists.GetType())[member].Get(lists)!;
}
