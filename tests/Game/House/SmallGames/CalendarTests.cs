using Zuraverov.Common.SubGames;
using Zuraverov.Subgames.Calendar;
using DayOfWeek = Zuraverov.Subgames.Calendar.DayOfWeek;

namespace Tests.Game.House.SmallGames;

public class CalendarTests
{
    private static DayOfWeek Day => Scenes.Find<CalendarController>()!.currentDay;

    private static bool IsPlaying => Scenes.Find<SubGameScenarioExecutor>()!.isRunning;

    [Test]
    public void ALeafHalfTornOffStaysOffAndTheWeekEndsWithSunday()
    {
        using var play = Play.Scene("ZuraVerov");
        HouseThingsTests.OpenWith(play, "Hall");
        play.Tap("Things/Calendar");
        play.Wait(1.5f);
        play.Tap("Monday");
        play.Tap("Monday");
        play.Tap("LeaveSubGame");
        play.Until(() => !IsPlaying);
        Assert.That(Day, Is.EqualTo(DayOfWeek.Tuesday));

        // Visits without a game change nothing.
        play.Restart("ZuraVerov");
        play.Until(() => Sight.Free("Things/Calendar") != null);
        play.Restart("ZuraVerov");
        play.Until(() => Sight.Free("Things/Calendar") != null);
        Assert.That(Day, Is.EqualTo(DayOfWeek.Tuesday));
        play.Tap("Things/Calendar");
        play.Wait(1.5f);
        for (var day = DayOfWeek.Tuesday; day <= DayOfWeek.Sunday; day++)
        {
            play.Tap(day.ToString());
            play.Until(() => Day != day);
        }
        play.Until(() => Sight.Free("LeaveSubGame") == null);
        play.Ending.AssertSeen();
        play.Until(() => !IsPlaying);
        Assert.That(Day, Is.EqualTo(DayOfWeek.Monday));
    }
}
