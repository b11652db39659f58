using System.Net;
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
        using var server = new HttpListener();
        int port = FreePort();
        server.Prefixes.Add($"http://127.0.0.1:{port}/");
        server.Start();
        string? answer = "{}";
        var requests = new List<string>();
        Serve();

        Assert.That(Load(""), Is.EqualTo(CoreConfigStatus.Install), "as shipped: no request at all");
        answer = "no json";
        Assert.That(Load("bucket"), Is.EqualTo(CoreConfigStatus.Install));
        answer = "{\"a\":1}";
        Assert.That(Load("bucket"), Is.EqualTo(CoreConfigStatus.Remote));
        foreach (string? failure in new[] { null, "" })
        {
            answer = failure;
            Assert.That(Load("bucket"), Is.EqualTo(CoreConfigStatus.Cached));
        }
        Assert.That(Prefs.Get("QuarnCoreConfig"), Is.EqualTo("{\"a\":1}"));
        Assert.That(requests, Has.Count.EqualTo(4).And.All.EqualTo("/bucket/config.json"));

        CoreConfigStatus Load(string bucket)
        {
            var config = new CoreConfig();
            var members = Members.Of(typeof(CoreConfig));
            members["bucketName"].Set(config, bucket);
            members["remoteConfigUrlFormat"].Set(config, $"http://127.0.0.1:{port}/{{0}}/config.json");
            config.LoadConfigAsync().Forget();
            for (int i = 0; i < 500 && config.Status == CoreConfigStatus.None; i++)
            {
                World.Frame();
                System.Threading.Thread.Sleep(10);
            }
            return config.Status;
        }

        async void Serve()
        {
            while (server.IsListening)
            {
                HttpListenerContext context;
                try
                {
                    context = await server.GetContextAsync().ConfigureAwait(false);
                }
                catch (Exception)
                {
                    return;
                }
                requests.Add(context.Request.Url!.AbsolutePath);
                context.Response.StatusCode = answer == null ? 500 : 200;
                context.Response.Close(System.Text.Encoding.UTF8.GetBytes(answer ?? "broken"), willBlock: true);
            }
        }
    }

    private static int FreePort()
    {
        using var listener = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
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
