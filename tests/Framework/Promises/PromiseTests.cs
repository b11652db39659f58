using Quarn.Core;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace Tests.Framework.Promises;

public class PromiseTests
{
    private readonly List<string> _calls = [];
    private SceneObject _object;

    [SetUp]
    public void Reset()
    {
        World.Reset();
        _calls.Clear();
        _object = new SceneObject("Object");
    }

    [Test]
    public void WhoeverWaitsGoesOnInsideTheCompletingCall()
    {
        var answer = new PromiseCompletionSource<int>();
        Flow("a").Forget();
        Flow("b").Forget();

        answer.SetResult(7);
        _calls.Add("after");

        Assert.That(_calls, Is.EqualTo(new[] { "a 7", "b 7", "after" }));

        async Promise Flow(string name) => _calls.Add($"{name} {await answer.promise}");
    }

    [Test]
    public void AnErrorTravelsUpToWhoeverCatchesOrForgetsIt()
    {
        Outer().Forget();
        Failing().Forget();
        World.Frames(3);

        Assert.That(_calls, Is.EqualTo(new[] { "caught lost" }));
        Assert.That(World.Errors, Has.Count.EqualTo(1).And.All.Contains("lost"));

        async Promise Outer()
        {
            try
            {
                await Middle();
            }
            catch (InvalidOperationException error)
            {
                _calls.Add($"caught {error.Message}");
            }
        }

        // Through a task and back.
        async Promise<int> Middle() => await Failing().ToTask().ToPromise();

        async Promise<int> Failing()
        {
            await Timeline.SkipFrame();
            throw new InvalidOperationException("lost");
        }
    }

    [Test]
    public void AnErrorThatNobodyWaitsForGoesToTheLog()
    {
        _ = Failing();
        World.Frames(2);

        Assert.That(World.Errors, Has.Count.EqualTo(1));

        static async Promise Failing()
        {
            await Timeline.SkipFrame();
            throw new InvalidOperationException("lost");
        }
    }

    [TestCase("destroyed", "start released")]
    [TestCase("cancelled", "start released")]
    [TestCase("all cancelled", "start released")]
    [TestCase("started again", "start released start")]
    public void AFlowEndsWhereverItWaits(string how, string calls)
    {
        _object.PromiseAll(Flow).Forget();
        World.Frame();
        End(how, Flow);
        World.Frame();
        Assert.That(string.Join(" ", _calls), Is.EqualTo(calls));

        // Its delay comes to an end, and nobody wakes.
        if (how != "started again")
            World.Frames(60);
        Assert.That(string.Join(" ", _calls), Is.EqualTo(calls));
        Assert.That(World.Errors, Is.Empty);

        async Promise Flow()
        {
            _calls.Add("start");
            await Middle();
            _calls.Add("finished");
        }

        async Promise Middle()
        {
            using var handle = await new DisposableCallback(() => _calls.Add("released")).HeldBy(_object);
            await Timeline.Delay(0.5f);
            _calls.Add("woke");
        }
    }

    [Test]
    public void AFlowThatEndsItselfGoesNoFartherThanToItsNextWait(
        [Values("cancelled", "all cancelled", "destroyed", "started again", "of a component", "of a chain")] string how, [Values] bool atOnce, [Values] bool fromWithin)
    {
        AsyncChain? chain = null;
        int held = 0;
        var part = _object.Add<SortGroup>();
        if (how == "of a component")
            part.Promise(Flow);
        else if (how == "of a chain")
            chain = Planner.Chain(_object).AddPromise(Flow);
        else
            _object.Promise(Flow);
        World.Frames(10);

        Assert.That(string.Join(' ', _calls), Is.EqualTo(how == "started again" ? "start start woke" : "start"));
        Assert.That(held, Is.Zero);

        async Promise Flow()
        {
            _calls.Add("start");
            if (!atOnce)
                await Timeline.SkipFrame();
            if (!fromWithin)
                EndItself();
            await GoOn();
        }

        async Promise GoOn()
        {
            if (fromWithin)
                EndItself();
            held++;
            using var handle = await new DisposableCallback(() => held--).HeldBy(_object);
            await Timeline.Delay(0.1f);
            _calls.Add("woke");
        }

        void EndItself()
        {
            // The newer one goes on.
            if (_calls.Count > 1)
                return;
            if (how == "of a component")
                part.CancelAllPromises();
            else if (chain != null)
                chain.Terminate();
            else
                End(how, Flow);
        }
    }

    [Test]
    public void AListenerThatFailsAtTheEndOfOneFlowSparesTheOthers([Values] bool isEarly)
    {
        var token = new PromiseCancellationToken();
        var first = new Promise().WithToken(token);
        var second = new Promise().WithToken(token);
        if (isEarly)
            first.terminate += Fail;
        else
            first.finish += _ => Fail();

        token.Cancel();

        Assert.That((first.IsCompleted, second.IsCompleted), Is.EqualTo((true, true)));
        Assert.That(World.Errors, Has.Count.EqualTo(1));

        static void Fail() => throw new InvalidOperationException("broken");
    }

    [Test]
    public void ATerminatedFlowLeavesTheOthersTheirSharedPromise()
    {
        var shared = new PromiseCompletionSource();
        Wait("a").WithToken(out var token).Forget();
        Wait("b").Forget();

        token.Cancel();
        shared.SetResult();

        Assert.That(_calls, Is.EqualTo(new[] { "b" }));

        async Promise Wait(string name)
        {
            await shared.promise;
            _calls.Add(name);
        }
    }

    [Test]
    public void AllIsDoneWhenTheLastHasEndedWhateverItsEnd()
    {
        var slow = new PromiseCompletionSource();
        var all = _object.PromiseAll(() => Promise.Completed, () => slow.promise, Failing);
        Assert.That(all.IsCompleted, Is.False);
        Assert.That(_object.PromiseAll([]).IsCompleted, "nothing to wait for");

        slow.SetResult();

        Assert.That(all.IsCompleted);
        Assert.That(World.Errors, Has.Count.EqualTo(1));

        static Promise Failing() => throw new InvalidOperationException("broken");
    }

    [Test]
    public void AnyIsDoneWithTheFirstAndEndsTheOthers()
    {
        var tap = new PromiseCompletionSource();
        Func<Promise> hint = Hint, answer = () => tap.promise, broken = Broken;
        var any = _object.PromiseAny(broken, hint, answer);

        tap.SetResult();
        World.Frames(10);

        Assert.That(any.GetResult() == answer, "the winner is none that failed");
        Assert.That(World.Errors, Has.Count.EqualTo(1));
        Assert.That(_calls, Is.Empty);

        async Promise Hint()
        {
            await Timeline.Delay(0.1f);
            _calls.Add("hint");
        }

        static Promise Broken() => throw new InvalidOperationException("broken");
    }

    [Test]
    public void ATweenEndsWithTheFlowThatWaitsForIt([Values] bool asPromise)
    {
        _object.Promise(Glide);
        World.Frames(10);
        _object.CancelPromise(Glide);
        float left = _object.Position.X;
        World.Frames(100);

        Assert.That(left, Is.GreaterThan(0).And.LessThan(1));
        Assert.That(_object.Position.X, Is.EqualTo(left));

        _object.Promise(Glide);
        World.Frames(60);
        Assert.That(_calls, Is.EqualTo(new[] { "there" }));

        async Promise Glide()
        {
            var tween = Tween.Move(_object, Vector3.UnitX, 1);
            await End(tween);
            await End(tween);
            _calls.Add("there");
        }

        async Promise End(Tween tween)
        {
            if (asPromise)
                await tween.ToPromise();
            else
                await tween;
        }
    }

    private void End(string how, Func<Promise> flow)
    {
        switch (how)
        {
            case "destroyed":
                _object.Destroy();
                break;
            case "cancelled":
                _object.CancelPromise(flow);
                break;
            case "all cancelled":
                _object.CancelAllPromises();
                break;
            default:
                _object.Promise(flow);
                break;
        }
    }
}
