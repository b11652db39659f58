using Utils.Timeline;
using Utils.Timeline.Internal;

namespace Tests.Game.Common;

public class ActionsTimelineTests
{
    private readonly List<string> _done = [];

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _done.Clear();
    }

    [Test]
    public void ActionsRunWhenGameTimeHasComeSoFar()
    {
        ActionsTimeline.Post(1, _done.Add, "first");
        ActionsTimeline.Post(1, () => throw new InvalidOperationException("broken"));
        ActionsTimeline.Post(1, _done.Add, "second");
        ActionsTimeline.Post(0.5f, _done.Add, "never").Cancel();
        var late = ActionsTimeline.Post(4, _done.Add, "late");
        World.Frame(0.9f);
        Clock.Scale = 0;
        World.Frame(10);
        Clock.Scale = 1;
        Assert.That(_done, Is.Empty);

        World.Frame(0.2f);
        Assert.That(_done, Is.EqualTo(new[] { "second", "first" }), "the newest first, whatever failed between");
        World.Frame(0.9f);
        Assert.That(ActionsTimeline.GetProgress(late), Is.EqualTo(0.5f).Within(0.001f));
    }

    [Test]
    public void AfterWeeksADelayIsStillAsLongAsItSays()
    {
        var service = new TimelineService();
        service.Update(30 * 24 * 3600);
        service.Post(0.5f, () => _done.Add("done"));
        for (int i = 0; i < 28; i++)
            service.Update(1 / 60f);
        Assert.That(_done, Is.Empty);
        for (int i = 0; i < 4; i++)
            service.Update(1 / 60f);
        Assert.That(_done, Has.Count.EqualTo(1));
    }

    [Test]
    public void AnActionMayEmptyTheTimeline()
    {
        for (int i = 0; i < 3; i++)
            ActionsTimeline.Post(0, _done.Add, "dropped");
        ActionsTimeline.Post(0, ActionsTimeline.Clear);
        World.Frames(3);

        Assert.That((_done.Count, World.Errors.Count), Is.EqualTo((0, 0)));
    }

    [Test]
    public void ATimerCountsFromWhereItWasLeftAndEndsWithItsObject()
    {
        var timer = new SceneObject("Timer").Add<Timer>();
        (timer.initTime, timer.loop) = (0.4f, true);
        timer.onTime += (_, _) => _done.Add("time");
        timer.StartTimer();
        World.Frame(0.5f);
        Assert.That(_done, Is.Empty);
        World.Frame(0.2f);
        World.Frame(0.9f);
        Assert.That(_done, Has.Count.EqualTo(1), "the next run takes the whole time");
        World.Frame(0.2f);
        Assert.That(_done, Has.Count.EqualTo(2));

        timer.Object.Destroy();
        World.Frames(100);
        Assert.That(_done, Has.Count.EqualTo(2));
    }
}
