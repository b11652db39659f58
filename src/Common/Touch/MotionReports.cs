using Quarn.Analytics;

namespace Utils.Motions;

/// <summary>What children do with things, for the statistics.</summary>
public static class MotionReports
{
    public static void ReportClick(string gameObjectName) => Report("Click", gameObjectName);

    public static void ReportMotion(string gameObjectName, string motionType) => Report("Motion", gameObjectName).AddParam("Type", motionType);

    public static void ReportUserApplySnapping(string gameObjectName, string snappingName) =>
        Report("UserApplySnapping", gameObjectName).AddParam("Target", snappingName);

    private static IAnalyticsEvent Report(string name, string id) => QuarnAnalytics.facade.Report(name).AddParam("Id", id);
}
