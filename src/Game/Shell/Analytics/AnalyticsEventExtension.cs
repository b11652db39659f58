using Quarn.Analytics;

/// <summary>The parameters that several events share.</summary>
public static class AnalyticsEventExtension
{
    public static IAnalyticsEvent AddLocation(this IAnalyticsEvent analyticsEvent, string location) => analyticsEvent.AddParam("Location", location);

    public static IAnalyticsEvent AddId(this IAnalyticsEvent analyticsEvent, string id) => analyticsEvent.AddParam("Id", id);

    public static IAnalyticsEvent AddTask(this IAnalyticsEvent analyticsEvent, string task) => analyticsEvent.AddParam("Task", task);

    public static IAnalyticsEvent AddTotalTime(this IAnalyticsEvent analyticsEvent, float totalTime) => analyticsEvent.AddParam("TotalTime", totalTime);

    public static IAnalyticsEvent AddTotalTimeSpan(this IAnalyticsEvent analyticsEvent, TimeSpan timeSpan) =>
        analyticsEvent.AddParam("TotalTime", timeSpan.ToString("c"));
}
