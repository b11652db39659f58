using Quarn.Core;

namespace MetaGame;

/// <summary>Starts a game by its id alone.</summary>
public sealed class GameRunnerService : Component
{
    [Inject] private GamesRegistry _gamesRegistry;
    private List<GameRunner> _gameRunners = [];

    public bool RunGame(string gameId) => RunGame(gameId, default(VoidType));

    /// <returns>Whether the game has started. Whoever switched touch off before asking switches it on again when it has not.</returns>
    public bool RunGame<TArgs>(string gameId, TArgs args)
    {
        var info = _gamesRegistry.FindGame(gameId);
        if (info == null)
        {
            Log.Error("GameRunnerService: Game " + gameId + " on found in registry");
            return false;
        }

        var runner = _gameRunners.OfType<IGameRunner<TArgs>>().FirstOrDefault(it => it.IsGameSupported(info));
        if (runner == null)
        {
            Log.Error("GameRunnerService: No runner for game " + gameId);
            return false;
        }

        try
        {
            runner.RunGame(info, args);
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"The game {gameId} can't start: {error.Message}");
            return false;
        }
    }

    protected override void OnCreated() => _gameRunners = Object.FindAll<GameRunner>();
}
