using Velko.Asyncs;
using Zuraverov.Common.SubGames;

namespace Zuraverov.Subgames.HillMontessori;

/// <summary>Figures slide down the hill for as long as the child likes.</summary>
public sealed class HillMontessoriScenario : SubGameScenarioBase
{
    protected override AsyncChain OnExecute() => Planner.Chain(Object).AddAction(motionListenerInteractions.SetEnabled, true).AddNever();
}
