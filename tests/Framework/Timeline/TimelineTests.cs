using Quarn.Core.Asyncs;

namespace Tests.Framework.Time;

public class TimelineTests
{
    private readonly List<string> _calls = [];

    [SetUp]
    public void Reset()
    {
        World.Reset();
        _calls.Clear();
    }

    [Test]
    public void WhatIsDueTogetherComesNewestFirstAndAFailureStopsNobody()
    {
        Timeline.PostDelayed(-1, _calls.Add, "older");
        Timeline.PostDelayed<string>(0, _ => throw new InvalidOperationException("broken"), "");
        Timeline.PostDelayed(0, _calls.Add, "newer");
        Timeline.PostDelayed(-1f, _calls.Add, "less than nothing", false);
        Timeline.PostDelayed(float.PositiveInfinity, _calls.Add, "never", false);
        World.Frame();

        Assert.That(_calls, Is.EqualTo(new[] { "less than nothing", "newer", "older" }));
        Assert.That(World.Errors, Has.Count.EqualTo(1));
    }

    [Test]
    public void OnlyUnscaledWaitsEndWhileTimeStandsStill()
    {
        Clock.Scale = 0;
        Wait("scaled", Timeline.Delay(0.1f));
        Wait("unscaled", Timeline.Delay(0.1f, true));
        Wait("none", Timeline.Delay(0));
        Wait("frames", Timeline.SkipFrames(3));

        World.Frame();
        Assert.That(_calls, Is.EqualTo(new[] { "none" }));
        World.Frames(20);
        Assert.That(_calls, Is.EqualTo(new[] { "none", "frames", "unscaled" }));
        Clock.Scale = 1;
        World.Frames(6);
        Assert.That(_calls.Last(), Is.EqualTo("scaled"));

        async void Wait(string name, Promise promise)
        {
            await promise;
            _calls.Add(name);
        }
    }
}
