using Quarn.Bootstrap;
using Quarn.Core.Asyncs;
using Quarn.Core.Config;

namespace Tests.Framework.Start;

public class StartTests
{
    private readonly List<string> _order = [];
    private UserFolder _user;

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _user = new UserFolder();
        _order.Clear();
    }

    [TearDown]
    public void TearDown() => _user.Dispose();

    [TestCase(false)]
    [TestCase(true, TestName = "NobodyWaitsForEverWhenTheConfigurationFails")]
    public void WhoeverWaitsGoesOnInOrder(bool isFailing)
    {
        var place = new SceneObject("Program");
        var load = new PromiseCompletionSource();
        var service = new BootstrapService();
        Set("_configLoadService", new Loader(async () =>
        {
            await load.promise;
            if (isFailing)
                throw new FormatException("no such address");
        }));
        Set("_promiseInvokerService", new Program(place));

        Wait("A").Forget();
        service.Initialize();
        Wait("B").Forget();
        World.Frame();
        Assert.That(_order, Is.Empty);
        load.SetResult();

        Assert.That(_order, Is.EqualTo(new[] { "A", "A again", "B", "B again" }));

        void Set(string field, object value) =>
            typeof(BootstrapService).GetField(field, System.Reflection.BindingFlags.NonPublic | System.Reflection.BindingFlags.Instance)!.SetValue(service, value);

        async Promise Wait(string name)
        {
            await service.WaitInitialize();
            _order.Add(name);
            await service.WaitInitialize();
            _order.Add($"{name} again");
        }
    }

    [Test]
    public void TheConfigurationComesFromTheServerElseFromLastTimeElseFromTheBuild()
    {
        using var server = new WebServer();

        Assert.That(Load(""), Is.EqualTo(CoreConfigStatus.Install), "as shipped: no request at all");
        server.Answer = "no json";
        Assert.That(Load("bucket"), Is.EqualTo(CoreConfigStatus.Install));
        server.Answer = "{\"a\":1}";
        Assert.That(Load("bucket"), Is.EqualTo(CoreConfigStatus.Remote));
        foreach (string? failure in new[] { null, "" })
        {
            server.Answer = failure;
            Assert.That(Load("bucket"), Is.EqualTo(CoreConfigStatus.Cached));
        }
        Assert.That(Prefs.Get("QuarnCoreConfig"), Is.EqualTo("{\"a\":1}"));
        Assert.That(server.Requests, Has.Count.EqualTo(4).And.All.EqualTo("/bucket/config.json"));

        CoreConfigStatus Load(string bucket)
        {
            var config = new CoreConfig();
            var members = Members.Of(typeof(CoreConfig));
            members["bucketName"].Set(config, bucket);
            members["remoteConfigUrlFormat"].Set(config, $"{server.Address}/{{0}}/config.json");
            config.LoadConfigAsync().Forget();
            World.Until(() => config.Status != CoreConfigStatus.None);
            return config.Status;
        }
    }

    private class Loader(Func<Promise> load) : ICoreConfigLoadService
    {
        public Promise LoadConfigAsync() => load();
    }

    private class Program(SceneObject place) : IPromiseInvokerService
    {
        public SceneObject Invoker => place;
    }
}
