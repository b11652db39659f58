using Velko.Asyncs;
using Velko.Transition;

namespace MiniGames.Core;

/// <summary>Changes the scenery and the music behind a cover.</summary>
public sealed class GameScenarioTransitionFade : GameScenarioTransition
{
    [FromScene] private TransitionType fadeGame;
    [FromScene] private SceneObject[] itemsOff = [];
    [FromScene] private SceneObject[] itemsOn = [];
    [FromScene] private AudioSwitcher audioSwitcher = new();
    [Inject] private TransitionController _transitionController;

    public override AsyncChain Execute() => Planner.Chain()
        .AddTween(() => _transitionController.Begin(fadeGame))
        .AddAction(SwitchToGame)
        .AddTween(() => _transitionController.Finish(fadeGame));

    private void SwitchToGame()
    {
        foreach (var item in itemsOff)
            item.Active = false;
        foreach (var item in itemsOn)
            item.Active = true;
        audioSwitcher.Switch();
    }
}
