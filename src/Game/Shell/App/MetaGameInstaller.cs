using Metagame.Audio;
using Metagame.Music;
using Metagame.TimeControl;
using MetaGame.MiniGames.Progress;
using Quarn.Audio;
using Quarn.Sheets.Api;
using Zuraverov.Config;
using Zuraverov.Config.UserObjects;

namespace MetaGame;

/// <summary>Loads the child's records and offers everything that runs games and changes scenes.</summary>
public sealed class MetaGameInstaller : Installer
{
    [FromScene] private TimeScaleService _timeScaleService;
    [FromScene] private GameRunnerService _gameRunnerService;
    [FromScene] private GamesRegistry _gamesRegistry;
    [FromScene] private MetaGameSettingsConfig _metaGameSettingsConfig;
    [FromScene] private RawSheetDocumentReadonly _metaGameSheet;
    [FromScene] private RawSheetDocumentReadonly _miniGamesSheet;
    [FromScene] private MiniGamesUserSave _userSave;
    [FromScene] private TutorialsUserSave _tutorialUserSave;
    [FromScene] private AppUserSave _appUserSave;
    [FromScene] private RewardUserSave _rewardUserSave;
    [FromScene] private StickerUserSave _stickerUserSave;
    [FromScene] private ZuraVerovItemsUserObject _zuraVerovItemsUserObject;
    [FromScene] private ZuraVerovRewardOrder _zuraVerovRewardOrder;
    [FromScene] private TransitionsService _transitionsService;
    [FromScene] private ScenesSwitcher _scenesSwitcher;
    [FromScene] private EduGameExitMenu _exitMenu;
    [FromScene] private SingleExitMenu _singleExitMenu;
    [FromScene] private StoryExitMenu _storyExitMenu;
    [FromScene] private CreativeGameExitMenu _creativeGameExitMenu;
    [FromScene] private ProgressBar _progressBar;
    [FromScene] private WinFx _winFx;
    [FromScene] private GameEnding _gameEnding;
    [FromScene] private QuarnAudio _quarnAudio;
    [FromScene] private MusicService _musicService;
    [FromScene] private MusicLoadService _musicLoadService;
    [FromScene] private AudioFxConfig _audioFxConfig;
    private UserSaveService? _userSaveService;

    public override void InstallBindings()
    {
        _userSaveService = new UserSaveService(
            _userSave, _appUserSave, _zuraVerovItemsUserObject, _rewardUserSave, _stickerUserSave, _tutorialUserSave);
        _userSaveService.Load();

        Bind(_userSaveService);
        Bind(_timeScaleService);
        Bind(_gamesRegistry);
        Bind(_gameRunnerService);
        Bind(_metaGameSettingsConfig.Value);
        Bind(_transitionsService);
        Bind(_scenesSwitcher);
        Bind(_exitMenu);
        Bind(_storyExitMenu);
        Bind(_creativeGameExitMenu);
        // After the two others, which are single exit menus as well.
        Bind(_singleExitMenu);
        Bind(_progressBar);
        Bind(_winFx);
        Bind(_gameEnding);
        Bind(_quarnAudio);
        Bind(_musicService);
        Bind(new AudioFxService(_audioFxConfig, _quarnAudio));
        var metaGameData = new MetaGameData(_metaGameSheet, _miniGamesSheet, _userSave, _tutorialUserSave);
        Bind(metaGameData);
        Bind(_appUserSave);
        Bind(_zuraVerovItemsUserObject);
        Bind(_zuraVerovRewardOrder);
        Bind(_rewardUserSave);
        Bind<CompletedGames>(_userSave);
        Bind(_stickerUserSave);
        var order = CreateRewardOrder(metaGameData);
        var rewards = CreateRewards(order);
        Bind(new TablesCheck(metaGameData, order, _transitionsService, _musicLoadService));
        // The program ended between a game and its gift.
        if (_rewardUserSave.userData.IsOwed)
            rewards.GetNextReward()?.Own();
        Bind(rewards);
    }

    protected override void OnDestroyed() => _userSaveService?.Save();

    private RewardOrder CreateRewardOrder(MetaGameData metaGameData) => new(
        metaGameData.RewardsOrder,
        new StickerRewardOrder(metaGameData.StickersData, _rewardUserSave, _stickerUserSave),
        new LegacyRewardOrder(_zuraVerovRewardOrder, _zuraVerovItemsUserObject, _rewardUserSave));

    private RewardsRuntimeService CreateRewards(RewardOrder order) => new(
        order, _rewardUserSave,
        new StickerRuntimeFactory(_rewardUserSave, _stickerUserSave),
        new LegacyRewardRuntimeFactory(_zuraVerovItemsUserObject, _rewardUserSave));
}
