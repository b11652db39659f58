namespace Velko.Asyncs.Internal;

/// <summary>Moves the chains on, from a hidden object that stays when scenes change.</summary>
public sealed class PlannerComponent : Component
{
    public const string PlannerName = "AsyncPlanner";

    private readonly List<AsyncChain> _chains = [];
    private readonly ChainLayer _loading = new(), _cutScene = new(), _game = new();

    internal static PlannerComponent Make()
    {
        var it = new SceneObject(PlannerName);
        it.Survive();
        return it.Add<PlannerComponent>();
    }

    internal AsyncChain Chain(SceneObject? owner)
    {
        var chain = new AsyncChain(this);
        chain.Bind(owner);
        _chains.Add(chain);
        return chain;
    }

    internal ChainLayer GetLayer(AsyncLayer layer) => layer switch
    {
        AsyncLayer.Loading => _loading,
        AsyncLayer.CutScene => _cutScene,
        _ => _game,
    };

    internal void TerminateChains(AsyncLayer layers)
    {
        // What an ending chain starts is meant to go on.
        for (int i = 0, count = _chains.Count; i < count; i++)
            if (layers.HasFlag(_chains[i].layer))
                _chains[i].Terminate();
    }

    protected override void OnFrame()
    {
        // The list may grow meanwhile: what a chain starts runs in the same frame.
        for (int i = 0; i < _chains.Count; i++)
        {
            var chain = _chains[i];
            var layer = GetLayer(chain.layer);
            if (layer.paused)
                continue;
            if (!chain.UpdateChain())
                Log.Info($"Cain '{chain.id}' finished terminated with exception");
            else if (!chain.isComplete)
                continue;
            _chains.RemoveAt(i--);
            Guard.Run(chain.ReportComplete);
            Guard.Run(GetLayer(chain.layer).Dec);
        }
    }
}
