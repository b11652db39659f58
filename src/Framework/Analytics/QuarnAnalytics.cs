namespace Quarn.Analytics;

/// <summary>The way to the one analytics facade, which is made when first asked for and outlives all scenes.</summary>
public static class QuarnAnalytics
{
    public const string gameObjectName = "QuarnAnalytics";

    private static AnalyticsFacade? _instance;

    public static IAnalyticsFacade facade => Instance;

    public static bool isInitialized => _instance != null;

    private static AnalyticsFacade Instance => _instance != null ? _instance : _instance = FacadeConstructor();

    public static void Init()
    {
        if (Instance.config == null)
            Log.Error("No default analytics config");
        else
            Instance.ApplyConfig();
    }

    public static void Init(QuarnAnalyticsConfig config)
    {
        if (Instance.config != null)
        {
            Log.Error("Multiple analytics config");
            return;
        }
        Instance.config = config;
        Instance.ApplyConfig();
    }

    private static AnalyticsFacade FacadeConstructor()
    {
        var place = new SceneObject(gameObjectName);
        place.Survive();
        var made = place.Add<AnalyticsFacade>();
        made.config = QuarnAnalyticsConfig.LoadDefault();
        made.ApplyConfig();
        return made;
    }
}
