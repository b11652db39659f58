using MetaGame.Tutorials;
using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.Memory;

/// <summary>Cards fly out of a portal in the crystal cave. Two that show the same go back through it, until none is left.</summary>
public sealed class MemoryScenario : GameScenarioBase
{
    [FromScene] private MemoryDifficultyController difficultyController;
    [FromScene] private MemoryController gameController;
    [FromScene] private SpokenHelp _help;

    /// <summary>After each round.</summary>
    [FromScene] private float tasksTimeout = 1;

    /// <summary>Before the portal opens.</summary>
    [FromScene] private float introTimeout = 0.5f;
    [Inject] private MiniGameProgress progress;
    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(RunGame);

    private async Promise RunGame()
    {
        await Timeline.Delay(introTimeout);
        gameController.OpenPortal();
        _help.Begin();

        var rounds = difficultyController.ChooseDifficulty();
        gameController.PrepareGame();
        progress.SetMaxValue(rounds.Length);
        int left = rounds.Length;
        gameController.onLastPair += () =>
        {
            if (--left == 0)
                Win();
        };
        gameController.PlaySound("ShowProgress");
        await progress.Show();
        foreach (var round in rounds)
        {
            await gameController.RunGame(round);
            gameController.PlaySound("Progress");
            progress.Increment(animated: true);
            await Timeline.Delay(tasksTimeout);
        }
        gameController.PlaySound("HideProgres");
        _ = progress.Hide();
        gameController.ClosePortal();
    }

    private void Win()
    {
        _help.Silence();
        difficultyController.CompleteDifficulty();
        _executor.CompleteGame();
    }
}
