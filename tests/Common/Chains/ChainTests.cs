using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace Tests.Game.Common.Chains;

public class ChainTests
{
    private readonly List<string> _calls = [];

    [SetUp]
    public void Reset()
    {
        World.Reset();
        _calls.Clear();
    }

    [Test]
    public void StepsThatTakeNoTimeRunInOneFrame()
    {
        Planner.Chain()
            .AddAction(_calls.Add, "a")
            .AddFunc(() => AsyncState.Empty())
            .SkipFrames(1)
            .AddAction(_calls.Add, "b")
            .AddTimeout(0.05f)
            .JoinFunc(() => Planner.Timeout(0.09f))
            .AddAction(_calls.Add, "c");

        World.Frame();
        Assert.That(_calls, Is.EqualTo(new[] { "a", "b" }));
        World.Frames(3);
        Assert.That(_calls, Does.Not.Contain("c"), "the longer of two decides");
        World.Frames(3);
        Assert.That(_calls, Does.Contain("c"));
    }

    [Test]
    public void EndedChainsReleaseWhoeverWaits([Values("terminated", "failed", "owner destroyed", "scene changed")] string how)
    {
        var owner = new SceneObject("Owner");
        var chain = Planner.Chain(owner)
            .AddTimeout(0.03f)
            .AddAction(() =>
            {
                if (how == "failed")
                    throw new InvalidOperationException("broken");
            })
            .AddNever()
            .AddAction(_calls.Add, "unlocked", CommandAttributes.InvokeOnTerminate)
            .AddAction(_calls.Add, "never");
        Planner.Chain().AsLoading().AddTimeout(0.1f).AddAction(_calls.Add, "other chain");
        Wait().Forget();
        World.Frame();

        if (how == "terminated")
            chain.Terminate();
        if (how == "owner destroyed")
            owner.Destroy();
        if (how == "scene changed")
            Planner.TerminateAll();
        World.Frames(20);

        // What a failure leaves behind is not tidied up.
        Assert.That(_calls, Is.EqualTo(how == "failed" ? ["released", "other chain"] : new[] { "unlocked", "released", "other chain" }));
        Assert.That(World.Errors, Has.Count.EqualTo(how == "failed" ? 1 : 0));

        async Promise Wait()
        {
            await chain;
            // Also long after its end.
            await chain;
            _calls.Add("released");
        }
    }

    [Test]
    public void AFailedChainHoldsUpNoChainThatWaitsForIt()
    {
        Planner.Chain()
            .AddFunc(() => Planner.Timeout(0.03f).AddAction(() => throw new InvalidOperationException("broken")))
            .AddAction(_calls.Add, "on");
        World.Frames(5);

        Assert.That(_calls, Is.EqualTo(new[] { "on" }));
        Assert.That(World.Errors, Has.Count.EqualTo(1));
    }

    [Test]
    public void AFailedListenerHoldsUpNoChainBehind()
    {
        Planner.Empty().onComplete += () => throw new InvalidOperationException("broken");
        Planner.Chain().AddAction(_calls.Add, "on");
        World.Frame();

        Assert.That(_calls, Is.EqualTo(new[] { "on" }));
        Assert.That(World.Errors, Has.Count.EqualTo(1));
    }

    [Test]
    public void AFlowThatEndsWhileItWaitsForAChainNeverGoesOn()
    {
        var it = new SceneObject("Scenario");
        it.Promise(Flow);
        World.Frame();
        it.Destroy();
        World.Frames(10);

        Assert.That(_calls, Is.EqualTo(new[] { "unlocked" }));

        async Promise Flow()
        {
            await Planner.Timeout(0.1f).AddAction(_calls.Add, "unlocked", CommandAttributes.InvokeOnTerminate);
            _calls.Add("reward");
        }
    }

    [Test]
    public void PausedCutScenesStandStill()
    {
        int started = 0, finished = 0;
        Planner.OnStartCutScene += () => started++;
        Planner.OnFinishCutScene += () => finished++;
        Planner.Timeout(0.05f).AsCutScene().AddAction(_calls.Add, "scene");
        Planner.Timeout(0.05f).AddAction(_calls.Add, "game");

        Planner.PauseCutScene();
        World.Frames(10);
        Assert.That(_calls, Is.EqualTo(new[] { "game" }));
        Planner.ResumeCutScene();
        World.Frames(2);
        Assert.That(finished, Is.Zero);
        World.Frames(2);

        Assert.That(_calls, Is.EqualTo(new[] { "game", "scene" }));
        Assert.That((started, finished), Is.EqualTo((1, 1)));
    }

    [Test]
    public void ATweenPlaysFromTheStartOfItsStep()
    {
        var it = new SceneObject("Fish");
        Planner.Timeout(0.1f).AddTween(() => Tween.Move(it, Vector3.UnitX, 0.1f)).AddAction(_calls.Add, "there");

        World.Frames(4);
        Assert.That(it.Position.X, Is.Zero);
        World.Frames(8);
        Assert.That(it.Position.X, Is.EqualTo(1));
        Assert.That(_calls, Is.EqualTo(new[] { "there" }));
    }

    [Test]
    public void WhatASkippedStepMovedStaysWhereTheNextStepPutsIt()
    {
        var brush = new SceneObject("Brush");
        var skipped = Planner.Chain().AddTween(() => Tween.Move(brush, new Vector3(10, 0, 0), 2));
        World.Frames(10);
        skipped.Terminate();
        Planner.Chain().AddTween(() => Tween.Move(brush, new Vector3(0, 5, 0), 0.1f));
        World.Frames(20);

        Assert.That(brush.Position, Is.EqualTo(new Vector3(0, 5, 0)));
    }

    [Test]
    public void AChainOutlivesOneOfTwoFlowsThatWaitForIt()
    {
        var (home, school) = (new SceneObject("Home"), new SceneObject("School"));
        var chain = Planner.Timeout(0.1f).AddAction(_calls.Add, "arrived");
        home.Promise(Wait);
        school.Promise(Wait);
        World.Frame();
        home.Destroy();
        World.Frames(10);

        Assert.That(_calls, Is.EqualTo(new[] { "arrived", "waited" }));

        async Promise Wait()
        {
            await chain;
            _calls.Add("waited");
        }
    }

    [Test]
    public void AStepThatTouchesADestroyedThingIsAnErrorOfItsChain()
    {
        var heart = new SceneObject("Heart");
        heart.Destroy();
        World.Frame();
        var inner = Planner.Chain().AddAction(() => heart.Position = Vector3.UnitX);
        var outer = Planner.Chain().AddFunc(() => inner);
        World.Frames(3);

        Assert.That(World.Errors, Has.Count.EqualTo(1));
        Assert.That((inner.HasFailed, outer.HasFailed), Is.EqualTo((true, true)));
    }

    [Test]
    public void AStepMayBeAnAsyncMethod([Values("finished", "failed", "skipped")] string how)
    {
        var chain = Planner.Chain().AddPromise(Step).AddAction(_calls.Add, "next");
        World.Frame();
        if (how == "skipped")
            chain.Terminate();
        World.Frames(10);

        Assert.That(_calls, Is.EqualTo(how switch
        {
            "finished" => ["begin", "end", "next"],
            "failed" => ["begin", "end"],
            _ => new[] { "begin" },
        }));
        Assert.That(chain.HasFailed, Is.EqualTo(how == "failed"));
        Assert.That(World.Errors, Has.Count.EqualTo(how == "failed" ? 1 : 0));

        async Promise Step()
        {
            _calls.Add("begin");
            await Planner.Timeout(0.05f);
            _calls.Add("end");
            if (how == "failed")
                throw new InvalidOperationException("broken");
        }
    }
}
