using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Tests.Framework.Promises;

public class HeldByTests
{
    [SetUp]
    public void Reset() => World.Reset();

    [TestCase("finished")]
    [TestCase("failed")]
    [TestCase("disposed before")]
    [TestCase("terminated")]
    [TestCase("owner destroyed")]
    [TestCase("owner destroyed before")]
    public void AHandleIsReleasedExactlyOnce(string how)
    {
        int released = 0;
        var handle = new DisposableCallback(() => released++);
        var owner = new SceneObject("Owner");
        var wait = new PromiseCompletionSource();
        if (how == "owner destroyed before")
            owner.Destroy();

        var flow = Flow().WithToken(out var token);
        flow.Forget();
        if (how != "owner destroyed before")
            Assert.That(released, Is.Zero);
        if (how is "terminated")
            token.Cancel();
        if (how is "owner destroyed")
            owner.Destroy();
        if (how is "finished" or "failed" or "disposed before")
            wait.SetResult();
        World.Frame();

        Assert.That(released, Is.EqualTo(1));
        wait.SetResult();
        owner.Destroy();
        World.Frame();
        Assert.That(released, Is.EqualTo(1));

        async Promise Flow()
        {
            using var held = await handle.HeldBy(owner);
            await wait.promise;
            if (how == "disposed before")
                held.Dispose();
            if (how == "failed")
                throw new InvalidOperationException("broken");
        }
    }

    [Test]
    public void AnEndedFlowDoesNotGoOnWhenItsHandleLetsGoWhatItWaitedFor()
    {
        World.Reset();
        var wait = new PromiseCompletionSource();
        var owner = new SceneObject("Owner");
        bool wentOn = false;
        Flow().WithToken(out var token).Forget();
        token.Cancel();
        World.Frame();

        Assert.That(wentOn, Is.False);

        async Promise Flow()
        {
            using var held = await new DisposableCallback(wait.SetResult).HeldBy(owner);
            await wait.promise;
            wentOn = true;
        }
    }
}
