using MetaGame;
using Quarn.Analytics;

namespace Utils.Analytics;

/// <summary>All events that the game reports. Games of every kind share the names that begin with "MiniGame".</summary>
public sealed class TivvleAnalytics : Component
{
    private const string ZuraverovCategory = "Zuraverov";
    private const string MiniGamesCategory = "MiniGames";

    [Inject] private AppUserSave _appUserSave;

    public void PlayButtonClick() => Report("PlayButton");

    public void IntroSceneStart() => Report("IntroSceneStart");

    public void IntroSceneFinish() => Report("IntroSceneFinish");

    public void IntroSceneSkip() => Report("IntroSceneSkip");

    public void ReportStartSubGame(string id) => Report("StartSubGame").AddLocation(ZuraverovCategory).AddId(id);

    public void MiniGameStart(string id) => Report("MiniGameStart").AddId(id);

    public void MiniGameComplete(string id, float totalTime) => Report("MiniGameComplete").AddId(id).AddTotalTime(totalTime);

    public void MiniGameLeave(string id, float totalTime) => Report("MiniGameLeave").AddId(id).AddTotalTime(totalTime);

    public void RodIrozEtart(string id, string task)
    {
        Log.Info(id + " / " + task);
        Report("MiniGameStart").AddId(id).AddTask(task);
    }

    public void EduGameComplete(string id, float totalTime) => MiniGameComplete(id, totalTime);

    public void EduGameLeave(string id, float totalTime) => MiniGameLeave(id, totalTime);

    public void CreativeGameStart(string id) => MiniGameStart(id);

    public void CreativeGameLeave(string id, float totalTime) => MiniGameLeave(id, totalTime);

    public void MiniGamePraiseStart(string id) => Report("MiniGamePraiseStart").AddLocation(MiniGamesCategory).AddId(id);

    public void MiniGamePraiseSkip(string id) => Report("MiniGamePraiseSkip").AddId(id);

    public void MiniGamePraiseFinish(string id) => Report("MiniGamePraiseFinish").AddId(id);

    public void ReportTeethState(string state) => Report("TeethState").AddParam("state", state);

    public void ReportTeethQuit(string state) => Report("TeethQuit").AddParam("state", state);

    public void ReportFruitSlicerStart(string difficulty) => Report("FruitSlicerStart").AddParam("difficulty", difficulty);

    public void ReportFruitSlicerFinish(string difficulty) => Report("FruitSlicerFinish").AddParam("difficulty", difficulty);

    public void OwnReward(string id) => Report("OwnReward").AddId(id);

    /// <summary>Tells once how long it took this child to win everything.</summary>
    public void OwnLastReward()
    {
        if (_appUserSave.userData.GotLastReward)
            return;
        Report("OwnRewardLast").AddTotalTimeSpan(DateTime.Now - _appUserSave.FirstLaunchTime);
        _appUserSave.userData.GotLastReward = true;
        _appUserSave.Save();
    }

    public void RateBannerShow() => Report("RateBannerShow");

    public void RateBannerNow() => Report("RateBannerNow");

    public void RateBannerLater() => Report("RateBannerLater");

    public void RateBannerNever() => Report("RateBannerNever");

    public void RateBannerClose() => Report("RateBannerClose");

    public void HomeMapButtonClick() => Report("HomeMapButtonTap");

    public void HomeMapTutorialClick() => Report("HomeMapTutorialTap");

    public void HomeMapPointClick(string location) => Report("HomeMapPointTap").AddLocation(location);

    public void ReportNotificationsResponse(int index, string value) => Report("NotificationsResponse").AddParam("Index", index).AddParam("Value", value);

    public void PromoButtonLaunch(string promoName) => Report("PromoButtonLaunch").AddParam("Source", promoName);

    public void PromoButtonConversion(string promoName) => Report("PromoButtonConversion").AddParam("Source", promoName);

    public void PromoForceLaunch(string promoName) => Report("PromoForceLaunch").AddParam("Source", promoName);

    public void PromoForceConversion(string promoName) => Report("PromoForceConversion").AddParam("Source", promoName);

    private static IAnalyticsEvent Report(string eventName) => QuarnAnalytics.facade.Report(eventName);
}
