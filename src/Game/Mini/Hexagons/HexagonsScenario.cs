using MetaGame.Tutorials;
using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.Hexagons;

/// <summary>A friend flies through a honeycomb, letter by letter: the child finds the next one of the alphabet, and from it a new land grows.</summary>
public sealed class HexagonsScenario : GameScenarioBase
{
    [FromScene] private MiniGameProgressCheckBoxController checkBoxController;
    [FromScene] private HexagonsFlyTextFx flyTextFx;
    [FromScene] private HexagonsDifficultyController difficultyController;
    [FromScene] private HexagonsGameController gameController;
    [FromScene] private HexagonHelpController helpController;
    [FromScene] private SpokenHelp _help;
    [Inject] private MiniGameProgress progress;
    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(RunGame);

    private async Promise RunGame()
    {
        difficultyController.ChooseDifficulty();
        progress.SetMaxValue(difficultyController.tasksCount);
        progress.SetValue(0, animated: false);
        _help.Begin();
        await progress.Show();
        while (!difficultyController.Empty())
        {
            var task = difficultyController.NextTask();
            helpController.SetEnabled(!task.showTutor);
            helpController.SetHelp(task.correctAnswer[0]);
            checkBoxController.UpdateProgress(task.question, null);
            await gameController.RunGame(task);
            if (difficultyController.Empty())
            {
                _help.End();
                difficultyController.CompleteDifficulty();
                _executor.CompleteGame();
            }
            await IncrementProgress(task.correctAnswer);
        }
        helpController.SetEnabled(false);
        await gameController.Clean();
        _ = progress.Hide();
    }

    private async Promise IncrementProgress(string letter)
    {
        flyTextFx.SetTarget(checkBoxController.GetNexProgressPosition());
        flyTextFx.SetText(letter);
        await flyTextFx.Run();
        progress.Increment(animated: true);
        checkBoxController.UpdateProgress(letter, null);
    }
}
