using MiniGames.Core;
using Velko.Asyncs;

namespace Tests.Mini;

public class BehaviourTests
{
    private static readonly List<string> s_calls = [];

    [Test]
    public void CopiesRunInTurnOnceOrUntilTheyAreEnded([Values] bool isLoop)
    {
        World.Reset();
        s_calls.Clear();
        AsyncBehaviour[] templates = [new SceneObject("Shake").Add<Step>(), new SceneObject("Hop").Add<Step>()];
        var root = new SceneObject("Bacterium");
        IAsyncBehaviourList list = isLoop ? new AsyncBehaviourCloneLoop(templates, root, null) : new AsyncBehaviourCloneList(templates, root, null);
        var run = list.Run("slow");
        World.Frames(60);

        Assert.That(s_calls.Take(3), Is.EqualTo(isLoop ? ["Shake slow", "Hop slow", "Shake slow"] : new[] { "Shake slow", "Hop slow" }));
        Assert.That(run.isComplete, Is.EqualTo(!isLoop));
        list.Terminate();
        int calls = s_calls.Count;
        World.Frames(60);
        Assert.That(s_calls, Has.Count.EqualTo(calls));
        Assert.That(World.Errors, Is.Empty);
    }

    [Test]
    public void ALoopOfNothingEnds()
    {
        World.Reset();
        var run = new AsyncBehaviourCloneLoop([], new SceneObject("Bacterium"), null).Run();
        World.Frames(2);

        Assert.That(run.isComplete);
    }

    private sealed class Step : AsyncBehaviour, IArgsListener<string>
    {
        private string _how = "";

        public void SetArgs(string args) => _how = args;

        protected override AsyncState Run()
        {
            s_calls.Add($"{Object.Name} {_how}");
            return Planner.Timeout(0.1f);
        }
    }
}
