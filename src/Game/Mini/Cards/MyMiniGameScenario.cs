using MetaGame.Tutorials;
using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.MyMiniGame;

/// <summary>The hotel's windows are cards. Behind two of them lives the same neighbour: the child opens them until all have met.</summary>
public sealed class MyMiniGameScenario : GameScenarioBase
{
    [FromScene] private MyMiniGameDifficultyController difficultyController;
    [FromScene] private MyMiniGameController gameController;
    [FromScene] private SpokenHelp _help;
    [FromScene] private float tasksTimeout = 1;
    [Inject] private MiniGameProgress progress;
    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(RunGame);

    private async Promise RunGame()
    {
        var rounds = difficultyController.ChooseDifficulty();
        progress.SetMaxValue(rounds.Length);
        _help.Begin();
        await progress.Show();
        for (int i = 0; i < rounds.Length; i++)
        {
            await gameController.RunGame(rounds[i]);
            if (i == rounds.Length - 1)
            {
                _help.Silence();
                difficultyController.CompleteDifficulty();
                _executor.CompleteGame();
            }
            progress.Increment(animated: true);
            await Timeline.Delay(tasksTimeout);
        }
        _ = progress.Hide();
    }
}
