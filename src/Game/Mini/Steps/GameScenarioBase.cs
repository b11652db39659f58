using Velko.Asyncs;

namespace MiniGames.Core;

/// <summary>
/// One step of a mini game. The scene names the step that follows. A step that reads from top to bottom is written as
/// <c>public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(PlayAsync);</c>
/// </summary>
public abstract class GameScenarioBase : Component
{
    /// <summary>The child may skip it.</summary>
    [FromScene] public bool allowTerminate;

    /// <summary>How the next step replaces this one.</summary>
    [FromScene] public GameScenarioTransitionType transitionType;

    /// <summary>Seen only during this step, like the step's own object.</summary>
    [FromScene] public SceneObject[] fadeItems = [];

    [FromScene] public GameScenarioBase? nextScenario;

    private AsyncChain? _asyncChain;

    /// <summary>What the steps of a game tell each other.</summary>
    public ScenarioParameters parameters { get; set; }

    public List<SceneObject> GetFadeItems() => [Object, .. fadeItems];

    public void Init() => OnInit();

    /// <summary>Starts it: what comes before, the step itself, and what comes after, also when it was skipped.</summary>
    public AsyncChain DoExecute() => Planner.Chain().AddFunc(BeforeExecute).AddFunc(CallExecute).AddFunc(AfterExecute);

    public void DoTerminate() => Terminate();

    /// <summary>The step is over when the chain is.</summary>
    public abstract AsyncChain Execute();

    public virtual void OnInit()
    {
    }

    public virtual AsyncChain BeforeExecute() => Planner.Empty();

    public virtual AsyncChain AfterExecute() => Planner.Empty();

    public virtual void Terminate() => _asyncChain?.Terminate();

    private AsyncChain CallExecute() => _asyncChain = Execute();
}
