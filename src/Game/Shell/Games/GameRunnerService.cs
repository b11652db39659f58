using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Download.UI;

namespace MetaGame;

/// <summary>Starts a game by its id alone.</summary>
public sealed class GameRunnerService : Component
{
    [Inject] private GamesRegistry _gamesRegistry;
    [Inject] private MetaGameData _metaGameData;
    // Made for the first game that is asked for: not while the program starts.
    [Inject] private Lazy<DownloadController> _downloadController;
    private List<GameRunner> _gameRunners = [];

    /// <summary>Whether the scenes of an educational game are here, perhaps after they were fetched. What they need is open then: its tasks are judged by it.</summary>
    public async Promise<bool> PrepareGame(string gameId)
    {
        if (_metaGameData.FindMiniGameData(gameId) is not { } game)
            return true;
        foreach (string scene in game.GetScenes().Append(game.MenuScene ?? "").Where(scene => scene != ""))
            if (!await _downloadController.Value.PrepareRunScene(scene).ToPromise())
                return false;
        return true;
    }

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
