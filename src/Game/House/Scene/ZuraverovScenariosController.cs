using MetaGame;
using Metagame.Music;
using Quarn.Core;
using Quarn.Core.Asyncs;

namespace Zuraverov.Tutorials.Scenarios;

/// <summary>Brings the doll house to life, and home to the village who taps the way out.</summary>
public sealed class ZuraverovScenariosController : Component, ISceneScenarioInit<ZuraVerovRunArgs>, ISceneScenarioLoad, ISceneScenarioRun<VoidType>
{
    [FromScene] private float loadTimeout = 0.1f;
    [FromScene] private string music = "toys";
    [Inject] private ScenesSwitcher _scenesSwitcher;
    [Inject] private SingleExitMenu _exitMenu;
    [Inject] private MusicService _musicService;

    public void Init(ZuraVerovRunArgs args) { }

    public async Promise Load() => await Timeline.Delay(loadTimeout);

    // The house lives on by itself until it is left.
    public async Promise<VoidType> Run()
    {
        _musicService.Play(music);
        _exitMenu.ShowFor(this, () => _scenesSwitcher.RunMainMenu(MainMenuArgs.EmptyArgs));
        return default;
    }
}
