using MetaGame.Tutorials;
using MiniGames.Core;
using Quarn.Core.Asyncs;
using Utils.Analytics;
using Velko.Asyncs;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Jam day: fruit flies up, the child cuts it, and what is wanted falls into the jar.</summary>
public sealed class FruitSlicerScenario : GameScenarioBase
{
    [FromScene] private FruitSlicerDifficultyController difficultyController;
    [FromScene] private FruitSlicerGameController gameController;
    [FromScene] private FruitScorePanelUI _scorePanel;
    [FromScene] private SpokenHelp _help;
    [FromScene] private float _startDelay = 0.1f;
    [Inject] private TivvleAnalytics _tivvleAnalytics;
    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(RunGame);

    private async Promise RunGame()
    {
        await Timeline.Delay(_startDelay);
        var model = difficultyController.ChooseGameByDifficulty();
        _tivvleAnalytics.ReportFruitSlicerStart(model.AssetName);
        if (difficultyController.NeedsWarning(model))
            await gameController.WarnAsync();
        _help.Begin();
        await gameController.RunGame(model);

        _help.Silence();
        difficultyController.OnGameComplete();
        _tivvleAnalytics.ReportFruitSlicerFinish(model.AssetName);
        _executor.CompleteGame();
        await _scorePanel.AnimateGoalCompleted();
    }
}
