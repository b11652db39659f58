using Velko.Asyncs;

namespace MiniGames.Games.Teeth;

/// <summary>Thanks for the clean teeth.</summary>
public sealed class GameScenario07Outro : TeethScenario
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
