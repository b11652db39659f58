using Velko.Asyncs;

namespace MiniGames.Games.Teeth.GameScenarios;

/// <summary>Thanks for the clean teeth.</summary>
public sealed class GameScenario07Outro : GameScenarioTeeth
{
    [FromScene] public Grubbit grubbit;
    [FromScene] public float finishTimeout = 5;

    public override AsyncChain Execute() => Planner.Chain(Object)
        .AddAction(() =>
        {
            grubbit.SetOpenMouth(false);
            grubbit.SetKeepR(false);
            grubbit.SetLike();
        })
        .AddTimeout(finishTimeout);
}
