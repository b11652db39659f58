using MetaGame;
using Quarn.Core.Asyncs;

namespace GamesStartScene;

/// <summary>A game's house in the village. A tap starts the game.</summary>
public sealed class MenuTile : MenuButton
{
    [FromScene] private string _gameId = "";
    [Inject] private GameRunnerService _runnerService;
    [Inject] private InteractionService _interactionService;

    public string GameId => _gameId;

    protected override void Tap()
    {
        // Off at once, so that a second tap can't start a second game.
        _interactionService.SetInteraction(false);
        PlayTap();
        Object.Promise(RunAsync);
    }

    private async Promise RunAsync()
    {
        if (!await _runnerService.PrepareGame(_gameId) || !_runnerService.RunGame(_gameId))
            _interactionService.SetInteraction(true);
    }
}
