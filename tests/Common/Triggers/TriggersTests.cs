using CoreUtils.Core.States;
using CoreUtils.Core.Triggers;
using Utils.Core;

namespace Tests.Game.Common;

public class TriggersTests
{
    private const string Scene = """
        objects:
          Toy:
            Animator: { machine: toy-test }
            StateEventsListener:
            AnimatorTriggersAdapter:
              filters: [Toy]
              allTriggers: [Jump, Run, Win]
              mixes: [{ replaceTrigger: Win, triggers: [Jump, Run] }]
            DiscardTriggers: { triggers: [Run] }
            TriggersFiltersForState: { stateName: Rest, filters: [Toy] }
        """;

    private const string Machine = """
        parameters: { Jump: trigger, Run: trigger, Win: trigger }
        states:
          Start: { to: { Jump: Jump, Run: Run, Win: Win } }
          Jump: { to: { Rest: Win } }
          Run: {}
          Win: {}
          Rest: { to: { Run: Run } }
        """;

    private DataFolder _files;
    private List<string> _states;

    [SetUp]
    public void SetUp()
    {
        _files = new DataFolder().With("toy-test.animator.yaml", Machine);
        _files.Load(Scene);
        World.Frames(2);
        _states = [];
        Scenes.Find<StateEventsListener>()!.onStateEnter += (_, args) => _states.Add(args.stateInfo.Name);
        Scenes.Find<DiscardTriggers>()!.active = false;
    }

    [TearDown]
    public void TearDown() => _files.Dispose();

    [TestCase("Jump", "Jump")]
    [TestCase("Jump Run", "Win", TestName = "TriggersOfOneFrameMix")]
    [TestCase("Run Run", "Run")]
    public void OnlyOneTriggerAFrameReachesTheAnimator(string planned, string state)
    {
        var adapter = TriggersAdapter.FromAnimator(Scenes.Find<AnimatorTriggersAdapter>()!);
        foreach (string trigger in planned.Split(' '))
            adapter.PlanTriggers(trigger, ignoreEqualTriggers: false);
        World.Frames(10);

        Assert.That(_states, Is.EqualTo(new[] { state }));
    }

    [Test]
    public void AFilterWorksWhileItsStateLasts()
    {
        var adapter = Scenes.Find<AnimatorTriggersAdapter>()!;
        foreach (string trigger in new[] { "Jump", "Win", "Run" })
        {
            adapter.SetTrigger(trigger, null);
            World.Frames(5);
        }

        Assert.That(_states, Is.EqualTo(new[] { "Jump", "Rest" }), "resting toys don't run");
        Assert.That(World.Errors, Is.Empty);
    }
}
