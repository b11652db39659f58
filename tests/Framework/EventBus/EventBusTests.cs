using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace Tests.Framework.Events;

public class EventBusTests
{
    private readonly List<string> _calls = [];
    private EventBus _bus;

    [SetUp]
    public void Reset()
    {
        World.Reset();
        _calls.Clear();
        _bus = new EventBus();
    }

    [Test]
    public void SubscribersHearBeforeWaitersAndNeitherDisturbsTheOther()
    {
        var scene = new SceneObject("Scene");
        _bus.Subscribe<string>(First);
        _bus.Subscribe<string>(Second);
        WaitTwice().Forget();

        _bus.Send("a");
        _bus.Send("b");
        _bus.Send("another channel", "c");

        // Second still hears the event during which it left.
        Assert.That(_calls, Is.EqualTo(new[] { "first a", "second a", "waited a", "first b", "waited b" }));

        void First(string e)
        {
            _calls.Add($"first {e}");
            _bus.UnSubscribe<string>(Second);
        }

        void Second(string e) => _calls.Add($"second {e}");

        async Promise WaitTwice()
        {
            _calls.Add($"waited {await _bus.WaitEvent<string>(scene)}");
            _calls.Add($"waited {await _bus.WaitEvent<string>(scene)}");
        }
    }

    [Test]
    public void ADestroyedObjectWaitsNoLonger()
    {
        var leaving = new SceneObject("Leaving");
        Wait(leaving).Forget();
        Wait(new SceneObject("Staying")).Forget();

        leaving.Destroy();
        _bus.Send(1);

        Assert.That(_calls, Is.EqualTo(new[] { "Staying" }));

        async Promise Wait(SceneObject listener)
        {
            await _bus.WaitEvent<int>(listener);
            _calls.Add(listener.Name);
        }
    }
}
