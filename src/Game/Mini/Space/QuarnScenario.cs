using MetaGame.Tutorials;
using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.Quarn;

/// <summary>Tea time in space: the child slides a rainbow over Rabbit. Biscuits burst on it, peppermints bounce back, hearts are caught.</summary>
public sealed class QuarnScenario : GameScenarioBase
{
    [FromScene] private QuarnGameController gameController;
    [FromScene] private QuarnTutorialController tutorialController;
    [FromScene] private QuarnDifficultyController difficultyController;
    [FromScene] private StartCountDown countDownCallback;
    [FromScene] private SpokenHelp _help;
    [FromScene] private float timeout = 0.5f;
    [Inject] private MiniGameProgress progress;
    [Inject] private QuarnSoundController _soundController;
    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(RunGame);

    private async Promise RunGame()
    {
        await Timeline.Delay(timeout);
        var difficulty = difficultyController.InitDifficulty();
        progress.SetMaxValue(difficulty.GetTotalGameHazardCount());
        _help.Begin();
        if (difficulty.tutorial)
            await tutorialController.RunTutorial();
        _help.onHand += tutorialController.ShowHand;
        _soundController.Play(AudioName.PopUpAppear);
        await progress.Show();
        await countDownCallback.CountAsync();
        await gameController.RunGame();

        _help.Silence();
        difficultyController.CompleteDifficulty();
        _executor.CompleteGame();
        await gameController.FinishLevel();
        _soundController.Play(AudioName.PopUpHide);
        await progress.Hide();
    }
}
