using MiniGames.Core;
using MiniGames.UI;
using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>The finished biscuit is admired, and then it is eaten.</summary>
public sealed class ScenarioGingerbreadOutro : ScenarioGingerbread
{
    [FromScene] public float particlesTimeout = 2;
    [FromScene] public float skipDuration = 2;
    [FromScene] public float duration = 5;
    [FromScene] public Particles? winFx;
    [FromScene] public MiniGameSkipButton skipButton;
    [FromScene] public Animator animator;
    [FromScene] public string outroTriggerName = "Outro";

    [Inject] private GameScenarioExecutor _executor;

    public override AsyncChain Execute() => Planner.Chain(Object)
        .AddAction(_executor.CompleteGame)
        .AddAction(() => animator.Trigger(outroTriggerName))
        .AddTimeout(particlesTimeout)
        .AddAction(PlayWinFx)
        .AddTimeout(skipDuration)
        .AddAction(() => skipButton.Object.Active = true)
        .AddTimeout(duration);

    private void PlayWinFx()
    {
        if (winFx != null)
            winFx.Play();
    }
}
