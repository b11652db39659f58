using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;

namespace MiniGames.Games.SpaceShield;

/// <summary>Tea time in space: the child slides a rainbow over Rabbit. Biscuits burst on it, peppermints bounce back, hearts are caught.</summary>
public sealed class QuarnScenario : GameScenarioBase
{
    [FromScene] private QuarnGameController gameController;
    [FromScene] private QuarnDifficultyController difficultyController;
    [FromScene] private StartCountDown _countDown;
    [FromScene] private MiniGameHelp _help;

    /// <summary>Between them the hand slides the shield.</summary>
    [FromScene] private SceneObject leftPoint;
    [FromScene] private SceneObject rightPoint;
    [FromScene] private float timeout = 0.5f;
    [Inject] private MiniGameProgress progress;
    [Inject] private VirtualFinger virtualFinger;
    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(RunGame);

    protected override void OnCreated() => _help.onHand += ShowHand;

    private async Promise RunGame()
    {
        await Timeline.Delay(timeout);
        var difficulty = difficultyController.InitDifficulty();
        progress.SetMaxValue(difficulty.GetTotalGameHazardCount());
        _help.Begin();
        if (difficulty.tutorial)
            await virtualFinger.ShowDrag(leftPoint, rightPoint);
        await progress.Show();
        await _countDown.CountAsync();
        await gameController.RunGame(difficulty);

        _help.End();
        difficultyController.CompleteDifficulty();
        _executor.CompleteGame();
        await gameController.FinishLevel();
    }

    private void ShowHand() => virtualFinger.ShowDrag(leftPoint, rightPoint);
}
