using MetaGame.Tutorials;
using MiniGames.Core;
using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;

namespace MiniGames.Games.Ship;

/// <summary>A river is chosen, and the ship waits behind the starting line until the count is down.</summary>
public sealed class GameScenarioStart : GameScenarioBase
{
    [FromScene] private ShipController ship;
    [FromScene] private ShipWind _wind;
    [FromScene] private ShipMagnet _magnets;
    [FromScene] private ShipDifficultyController difficultyController;
    [FromScene] private River _river;
    [FromScene] private StartCountDown countDownCallback;
    [FromScene] private SpokenHelp _help;
    [FromScene] private Text startText;
    [FromScene] private Picture _stripe;
    [FromScene] private float timeout = 0.5f;
    [FromScene] private float fadeDuration = 1;
    [Inject] private MiniGameProgress _progress;

    public override void OnInit()
    {
        var course = difficultyController.StartGame();
        _river.Build(course);
        _wind.Begin(course);
        _magnets.Begin(course);
        ship.Begin(course);
    }

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(StartAsync);

    private async Promise StartAsync()
    {
        await Timeline.Delay(timeout);
        _help.Begin();
        await _progress.Show();
        await countDownCallback.CountAsync();
        // Only now: the digits stood in its place.
        startText.Object.Active = true;
        _ = Tween.Fade(startText, 0, fadeDuration).By(Ease.InQuad);
        _ = Tween.Fade(_stripe, 0, fadeDuration);
        ship.SetIdleState();
    }
}
