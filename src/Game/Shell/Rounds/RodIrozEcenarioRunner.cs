using Quarn.Core.Asyncs;

namespace MetaGame.MiniGames;

/// <summary>Plays one round under the exit menu, and celebrates a completed one.</summary>
public sealed class RodIrozEcenarioRunner(EduGameExitMenu exitMenu, WinFx winFx)
    : ScenarioExitMenuRunner<RodIrozEceneResult, EduGameArgs>(exitMenu)
{
    /// <summary>Before the celebration.</summary>
    public event Action? Completed;

    protected override async Promise AfterRun(RodIrozEceneResult result)
    {
        await base.AfterRun(result);
        if (result != RodIrozEceneResult.Complete)
            return;
        Completed?.Invoke();
        await winFx.RunAsync(Scenes.Find<RodIrozEcenario>()?.Work);
    }
}
