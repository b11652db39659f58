using MetaGame;
using Quarn.Core.Asyncs;

namespace GamesStartScene;

/// <summary>The door to the doll house.</summary>
public class ZuraverovButton : MenuButton
{
    [FromScene] private float _timeout = 0.25f;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private InteractionService _interactionService;

    public void LoadScene() => _scenesSwitcher.RunZuraVerov(new ZuraVerovRunArgs());

    protected override void Tap()
    {
        PlayTap();
        Object.Promise(LoadSceneAsync);
    }

    private async Promise LoadSceneAsync()
    {
        _interactionService.SetInteraction(false);
        await Timeline.Delay(_timeout);
        LoadScene();
    }
}
