using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;

namespace MiniGames.Games.Ship;

/// <summary>Captain Dog steams down a river. The child turns the helm, past whirlpools and logs, to the arch with the star.</summary>
public sealed class GameScenarioShip : GameScenarioBase
{
    private const int Steps = 100;

    [FromScene] private ShipController ship;
    [FromScene] private ShipDifficultyController difficultyController;
    [FromScene] private River _river;
    [FromScene] private StartCountDown countDownCallback;
    [FromScene] private MiniGameHelp _help;
    [FromScene] private Particles _confetti;

    /// <summary>The hand goes round the ship between them.</summary>
    [FromScene] private SceneObject _hintStart;
    [FromScene] private SceneObject _hintFinish;
    [FromScene] private float timeout = 0.5f;
    [FromScene] private float _finishSeconds = 1.6f;
    [Inject] private MiniGameProgress _progress;
    [Inject] private VirtualFinger _virtualFinger;
    [Inject] private GameScenarioExecutor _executor;
    private ShipCourse _course;

    public override void OnInit()
    {
        _course = difficultyController.StartGame();
        _course.Begin(ship.Object.Position);
        _river.Build(_course);
        _help.onHand += ShowHand;
    }

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(PlayAsync);

    private async Promise PlayAsync()
    {
        _progress.SetMaxValue(Steps);
        await Timeline.Delay(timeout);
        _help.Begin();
        if (difficultyController.needTutorial)
            await _virtualFinger.ShowDrag(_hintStart, _hintFinish);
        await _progress.Show();
        await countDownCallback.CountAsync();
        ship.Start(_course);

        for (int shown = 0; shown < Steps; await Timeline.SkipFrame())
        {
            int step = (int)(_course.Progress(ship.Object.Position) * Steps);
            if (step > shown)
                _progress.SetValue(shown = step, animated: true);
        }
        _help.End();
        difficultyController.CompleteGame();
        _executor.CompleteGame();
        ship.Stop();
        _confetti.Play();
        await Timeline.Delay(_finishSeconds);
    }

    private void ShowHand() => _virtualFinger.ShowDrag(_hintStart, _hintFinish);
}
