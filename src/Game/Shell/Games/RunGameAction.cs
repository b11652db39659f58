using Configs;
using Quarn.Core.Asyncs;
using Quarn.Download.UI;
using Utils.Core;
using Velko.Asyncs;
using Velko.LoadSystem;

namespace Zuraverov.Common;

/// <summary>Starts a mini game from its house in the village, or from a toy in the doll house.</summary>
public sealed class RunGameAction : ApplyAsyncAction
{
    [FromScene] private float timeout = 0.5f;
    [FromScene] private LoadingType loadingType;
    [FromScene] private MiniGameConfig? game;
    [Inject] private LoadControllerBase _loadController;
    [Inject] private DownloadController _downloadController;
    private AsyncChain? _start;

    /// <summary>Everybody stays here: the game was not fetched.</summary>
    public event Action? Refused;

    public string GameId => game == null ? "" : game.gameId;

    public override AsyncChain ApplyAsync()
    {
        // A second tap doesn't load the game twice.
        if (_start is { isComplete: false })
            return _start;
        return _start = Planner.Chain(Object).AddTimeout(timeout).AddAction(LoadScene);
    }

    private void LoadScene()
    {
        // Behind a cover: the child has gone another way since its tap.
        if (!Pointers.Enabled)
            return;
        if (game != null)
        {
            Object.Promise(LoadSceneAsync, game.scene);
            return;
        }
        Log.Error("game is null", this);
        Refused?.Invoke();
    }

    private async Promise LoadSceneAsync(string scene)
    {
        if (await _downloadController.PrepareRunScene(scene).ToPromise())
            _loadController.LoadScene(scene, loadingType);
        else
            Refused?.Invoke();
    }
}
