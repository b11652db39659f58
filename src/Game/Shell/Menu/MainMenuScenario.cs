using GamesStartScene.Reward;
using Metagame.Audio;
using MetaGame.Tutorials;
using Quarn.Controls.Layout;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Core.CrossPromo;

namespace MetaGame;

/// <summary>The main menu: it opens where the child left it, hands over the gift for a completed game, and remembers its place when it ends.</summary>
public sealed class MainMenuScenario : Component,
    ISceneScenarioInit<MainMenuArgs>, ISceneScenarioTestArgs<MainMenuArgs>, ISceneScenarioLoad, ISceneScenarioRun<VoidType>
{
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private VoiceLine? _invitation;
    [FromScene] private MainMenuArgs _testArgs = MainMenuArgs.LaunchArgs;
    [Inject] private MetaGameSettings _metaGameSettings;
    [Inject] private MainMenuUserSave _mainMenuUserSave;
    [Inject] private RewardScenario _rewardScenario;
    [Inject(Optional = true)] private MainMenuTutorialScenario? _tutorialScenario;
    [Inject] private ICrossPromoService _crossPromoService;
    private MainMenuArgs _args;

    public MainMenuArgs TestArgs => _testArgs;

    public string? TestMusicTrack => _metaGameSettings.MainManuTrack;

    public void Init(MainMenuArgs args)
    {
        _args = args;
        if (args.LoadScroll)
        {
            _mainMenuUserSave.Load();
            _layoutScroll.ScrollPosition = _mainMenuUserSave.userData.ScrollPosition;
        }
        _rewardScenario.Init(new RewardAgs(args.CompeteGame));
        if (_tutorialScenario != null)
            _tutorialScenario.Init(args.FirstLaunch);
        _crossPromoService.Initialize();
    }

    public Promise Load() => _rewardScenario.Load();

    public async Promise<VoidType> Run()
    {
        if (_args.FirstLaunch)
            await _crossPromoService.RunMainMenuOfferScenario(showIcon: false);
        if (_tutorialScenario != null)
            await _tutorialScenario.Run();
        // It ends in another menu, unless the child wants to play by itself.
        if (_tutorialScenario is { IsLeading: true })
            return default;

        await _rewardScenario.Run();
        // The gift has words of its own.
        if (_invitation != null && _args.CompeteGame == "")
            _invitation.Say();
        if (!_args.FirstLaunch)
            await _crossPromoService.RunMainMenuOfferScenario(showIcon: true);
        return default;
    }

    protected override void OnDestroyed()
    {
        _mainMenuUserSave.userData.ScrollPosition = _layoutScroll.ScrollPosition;
        _mainMenuUserSave.Save();
    }
}
