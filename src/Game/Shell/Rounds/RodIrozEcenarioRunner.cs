using Quarn.Core.Asyncs;

namespace MetaGame.MiniGames;

/// <summary>Plays one round under the exit menu, and celebrates a completed one.</summary>
public sealed class RodIrozEcenarioRunner(EduGameExitMenu exitMenu, WinFx winFx)
    : ScenarioExitMenuRunner<RodIrozEceneResult, EduGameArgs>(exitMenu)
{
    /// <summary>With the last right answer, which the game may still act out.</summary>
    public event Action? Solved;

    /// <summary>Before the celebration.</summary>
    public event Action? Completed;

    protected override async Promise BeforeRun()
    {
        await base.BeforeRun();
        if (Scenes.Find<RodIrozEcenario>() is { } round)
            round.Solved += () => Solved?.Invoke();
    }

    protected override async Promise AfterRun(RodIrozEceneResult result)
    {
        await base.AfterRun(result);
        if (result != RodIrozEceneResult.Complete)
            return;
        Completed?.Invoke();
        await winFx.RunAsync(Scenes.Find<RodIrozEcenario>()?.Work);
    }
}
