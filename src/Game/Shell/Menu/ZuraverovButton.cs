using MetaGame;
using Quarn.Core.Asyncs;

namespace GamesStartScene;

/// <summary>The door to the doll house.</summary>
public class ZuraverovButton : MenuButton
{
    [FromScene] private float _timeout = 0.25f;

    /// <summary>The house is the largest scene. It is made ready as soon as the village stands still.</summary>
    [FromScene] private float _prepareAfter = 0.5f;
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private InteractionService _interactionService;

    public void LoadScene() => _scenesSwitcher.RunZuraVerov(new ZuraVerovRunArgs());

    protected override void OnStarted() => Object.Promise(PrepareAsync);

    protected override void Tap()
    {
        PlayTap();
        Object.Promise(LoadSceneAsync);
    }

    private async Promise PrepareAsync()
    {
        await Timeline.Delay(_prepareAfter);
        _scenesSwitcher.PrepareZuraVerov();
    }

    private async Promise LoadSceneAsync()
    {
        _interactionService.SetInteraction(false);
        await Timeline.Delay(_timeout);
        LoadScene();
    }
}
