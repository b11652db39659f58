using Quarn.Core.Asyncs;

namespace Tests.Framework.Promises;

public class AnimatorWaitTests
{
    private readonly List<string> _calls = [];
    private DataFolder _files;
    private Animator _animator;

    [SetUp]
    public void Start()
    {
        _files = new DataFolder();
        _calls.Clear();
        _files.With("jump.animator.yaml", """
            parameters: { Jump: trigger }
            states:
              Rest: { to: { Up: Jump } }
              Up:   { tilt: { 0: 0, 0.05: 9 }, to: { Down: end } }
              Down: { to: { Rest: end } }
            """).Load("objects: { Frog: { Animator: { machine: jump } } }");
        _animator = Scenes.Find<Animator>()!;
    }

    [TearDown]
    public void End() => _files.Dispose();

    [Test]
    public void NoWaitMissesItsStateHoweverLongTheFrames()
    {
        const int Jumps = 500;
        int jumped = 0;
        _animator.Object.Promise(Jump);
        var chance = new Random(3);
        for (int i = 0; i < Jumps * 40 && jumped < Jumps; i++)
            World.Frame(chance.NextSingle() * 0.2f + 0.001f);

        Assert.That(jumped, Is.EqualTo(Jumps));

        async Promise Jump()
        {
            for (; jumped < Jumps; jumped++)
            {
                var down = _animator.WaitStateFinishAsync("Down");
                await _animator.SetTriggerAsync("Jump");
                await down;
                await _animator.WaitStateAsync("Rest");
            }
        }
    }

    [Test]
    public void WaitsEndWithTheirFlowAndWithTheirAnimator()
    {
        Wait("cancelled").WithToken(out var token).Forget();
        Wait("older").Forget();
        Wait("newer").Forget();
        token.Cancel();
        _animator.Trigger("Jump");
        World.Frames(10);
        Assert.That(_calls, Is.EqualTo(new[] { "newer", "older" }));

        Wait("gone").Forget();
        _animator.Object.Remove(_animator);
        World.Frames(10);
        Assert.That(_calls, Has.Count.EqualTo(2));
        Assert.That(World.Errors, Is.Empty);

        async Promise Wait(string name)
        {
            await _animator.WaitStateEnterAsync("Up");
            _calls.Add(name);
        }
    }
}
