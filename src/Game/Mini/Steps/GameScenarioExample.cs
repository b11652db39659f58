using MiniGames.UI;
using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace MiniGames.Core;

/// <summary>For developers: a tap on the sun gives it a heart and a star, a tap on the cloud takes a heart.</summary>
public sealed class GameScenarioExample : GameScenarioBase
{
    [FromScene] private MiniGameHealthPanel _hearts;
    [FromScene] private SceneObject _sun;
    [FromScene] private StartCountDown _countDown;
    [FromScene] private int _stars = 5;
    [Inject] private MiniGameProgress _progress;
    [Inject] private VirtualFinger _finger;

    public void TakeHeart() => _hearts.LoseHealth(pauseGame: true);

    public void GiveHeart()
    {
        _finger.Terminate();
        _hearts.AddHealth(_sun);
        _progress.Increment(true);
    }

    public override AsyncChain BeforeExecute() => _progress.Show();

    public override AsyncChain Execute() => Planner.Chain(Object).AddPromise(PlayAsync);

    public override AsyncChain AfterExecute() => _progress.Hide();

    private async Promise PlayAsync()
    {
        _progress.SetMaxValue(_stars);
        await _countDown.CountAsync();
        await _finger.WaitTap(new TapArgs(_sun, -1));
        await Planner.Chain(Object).AddNever();
    }
}
