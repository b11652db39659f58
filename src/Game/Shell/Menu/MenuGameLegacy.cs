using Zuraverov.Common;

namespace GamesStartScene;

/// <summary>The house of a mini game with a scene and rules of its own.</summary>
[Needs(typeof(RunGameAction))]
public sealed class MenuGameLegacy : MenuButton
{
    [FromScene] private RunGameAction _runGameAction;
    [Inject] private InteractionService _interactionService;

    public string GameId => _runGameAction.GameId;

    protected override void OnCreated()
    {
        base.OnCreated();
        _runGameAction.Refused += () => _interactionService.SetInteraction(true);
    }

    protected override void Tap()
    {
        // Off at once: another finger may be lifted from another house in the same moment.
        _interactionService.SetInteraction(false);
        PlayTap();
        _runGameAction.Apply();
    }
}
