using Quarn.Core.Asyncs;

namespace Tests.Framework.Promises;

public class PromiseTests
{
    private readonly List<string> _calls = [];

    [SetUp]
    public void Reset()
    {
        _calls.Clear();
        World.Reset();
    }

    [Test]
    public void WhoeverWaitsGoesOnInsideTheCompletingCall()
    {
        var tap = new PromiseCompletionSource();
        Flow("a").Forget();
        Flow("b").Forget();
        tap.SetResult();
        _calls.Add("after");

        Assert.That(_calls, Is.EqualTo(new[] { "a", "b", "after" }));

        async Promise Flow(string name)
        {
            await tap.promise;
            _calls.Add(name);
        }
    }
}
