namespace Quarn.Analytics;

public interface IAnalyticsFacade
{
    /// <summary>The event goes out in the next frame, with the parameters added until then.</summary>
    IAnalyticsEvent Report(string eventName);

    /// <summary>Empty when the service gives none.</summary>
    Task<string> RequestUserIdByAdapter(string adapterName);

    Task<IUserIdResponse> RequestUserId();
}
