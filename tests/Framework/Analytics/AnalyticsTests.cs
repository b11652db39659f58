using Quarn.Analytics;
using Quarn.Analytics.AdRevenue;
using Quarn.Analytics.Service;

namespace Tests.Framework.Analytics;

public class AnalyticsTests
{
    private UserFolder _user;

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _user = new UserFolder();
    }

    [TearDown]
    public void TearDown() => _user.Dispose();

    [Test]
    public void EventsReachEveryAdapterInOrderAndOneThatFailsStopsNobody()
    {
        var listener = new Listener();
        Start(new Failing(), listener, new ServiceAnalyticsAdapterConfig());

        QuarnAnalytics.facade.Report("Start").AddParam("Game", "Буквы\nи звуки").AddParam("Share", 0.5f);
        QuarnAnalytics.facade.ReportAdRevenue(1.5m, "EUR");
        QuarnAnalytics.facade.Report("AdRevenue").AddParam("Revenue", 2);
        Assert.Throws<ArgumentException>(() => QuarnAnalytics.facade.Report("Twice").AddParam("Id", 1).AddParam("Id", 2));
        World.Frame();

        Assert.That(listener.Heard, Is.EqualTo(new[] { "Start", "AdRevenue", "Twice", "Answer" }), "earnings go elsewhere");
        string[] log = File.ReadAllLines(EventLog.FileName);
        Assert.That(log, Has.Length.EqualTo(5));
        Assert.That(log[0], Does.EndWith("  Start  Game: Буквы и звуки  Share: 0.5"));
        Assert.That(log[1], Does.Contain("AdRevenue  Revenue: 1.5  IsoCurrencyCode: EUR"));
    }

    [Test]
    public void WithoutAConfigurationEventsReachNobody()
    {
        new SceneObject("Analytics").Add<AnalyticsFacade>().Report("Start");
        World.Frame();

        Assert.That(World.Errors, Is.Empty);
    }

    [Test]
    public void TheUserIdIsAskedByAdapter()
    {
        Start(new Failing(), new ServiceAnalyticsAdapterConfig());

        Assert.That(QuarnAnalytics.facade.RequestUserIdByAdapter(ServiceAnalyticsAdapter.AdapterName).Result, Is.EqualTo("device-1"));
        Assert.That(QuarnAnalytics.facade.RequestUserIdByAdapter("unknown").Result, Is.Empty);
    }

    private static void Start(params AnalyticEventsAdapterConfig[] adapters)
    {
        var config = new QuarnAnalyticsConfig();
        Members.Of(typeof(QuarnAnalyticsConfig))["eventAdapterConfigs"].Set(config, adapters);
        var facade = (AnalyticsFacade)QuarnAnalytics.facade;
        facade.config = config;
        facade.ApplyConfig();
    }

    private class Listener : AnalyticEventsAdapterConfig, IEventsAdapter
    {
        public List<string> Heard { get; } = [];

        public override string Name => "Listener";

        public override IEventsAdapter CreateInstance() => this;

        public override void InstantiateTemplates(SceneObject parent) { }

        public void ReportEvent(string eventName, Dictionary<string, object?> parameters)
        {
            Heard.Add(eventName);
            if (eventName == "Start")
                QuarnAnalytics.facade.Report("Answer");
        }

        public Task<string> RequestUserId() => Task.FromResult("");
    }

    private class Failing : AnalyticEventsAdapterConfig, IEventsAdapter
    {
        public override string Name => "Failing";

        public override IEventsAdapter CreateInstance() => this;

        public override void InstantiateTemplates(SceneObject parent) { }

        public void ReportEvent(string eventName, Dictionary<string, object?> parameters) => throw new InvalidOperationException("no service");

        public Task<string> RequestUserId() => throw new InvalidOperationException("no service");
    }
}
