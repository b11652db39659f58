using Configs;
using Localization;
using MetaGame;
using Metagame;
using Quarn.Core.CrossPromo;
using Quarn.Download.UI;
using QuarnUser.UserSaves;
using ScenesLoading;
using Utils.Analytics;
using Utils.Notifications;
using Utils.UI;
using Utils.UI.Dialogs;
using Utils.UI.Fade;
using Utils.UI.Window;
using Velko.LoadSystem;
using Velko.Pool;
using Velko.SoundSystem;
using Velko.Transition;
using Zuraverov.Common;

namespace Installers;

/// <summary>The services that do not know the menu, and the records of the program's user.</summary>
public sealed class RootInstaller : Installer
{
    [FromScene] private GameConfig _gameConfig;
    [FromScene] private UserFilesConfigLegacy _userFiles;
    [FromScene] private UserInfoObject _userInfo;
    [FromScene] private UserDateTimeObject _userDateTimeObject;
    [FromScene] private Messages _messages;
    [FromScene] private DelayerActionsCleaner _delayerActionsCleaner;
    [FromScene] private TivvleAnalytics _analytics;
    [FromScene] private NotificationsController _notificationsController;
    [FromScene] private StatisticsUserObject _statisticsUserObject;
    [FromScene] private SettingsUserObject _settingsUserObject;
    [FromScene] private TimeScaleRestore _timeScaleRestore;
    [FromScene] private SoundController _soundController;
    [FromScene] private SoundLoadMuter _soundLoadMuter;
    [FromScene] private PauseFade _pauseFade;
    [FromScene] private DialogBox _dialogBox;
    [FromScene] private TransitionController _transitionController;
    [FromScene] private LoadController _loadController;
    [FromScene] private DownloadController _downloadController;
    [FromScene] private CrossPromoButtonFactory _crossPromoButtonFactory;

    public override void InstallBindings()
    {
        Loop.FrameRate = 60;
        Loop.KeepAwake = true;
        _userDateTimeObject.Load();
        var dateTimeService = new DateTimeService(_userDateTimeObject);
        SetStartTime(dateTimeService);

        Bind(_gameConfig);
        Bind(_userFiles);
        Bind(_userInfo);
        Bind(dateTimeService);
        Bind(_userDateTimeObject);
        Bind(_messages);
        Bind(_statisticsUserObject);
        Bind(_settingsUserObject);
        Bind(_timeScaleRestore);
        Bind(_delayerActionsCleaner);
        Bind(_analytics);
        Bind(_notificationsController);
        Bind<CrossPromoLoadService>();
        Bind<CrossPromoOpenUrl>();
        Bind(_crossPromoButtonFactory);
        Bind<ICrossPromoService, CrossPromoService>();
        Bind<LocalizationController>();
        Bind<PoolManager>();
        Bind(_soundLoadMuter);
        Bind<WindowResultController>();
        Bind<ParentalBox>();
        Bind<FeedbackConfig>();
        Bind<InAppReviewConfig>();
        // These come with the first who wants them.
        BindCopy(_soundController);
        BindCopy(_pauseFade);
        BindCopy(_dialogBox);
        BindCopy(_transitionController);
        BindCopy(_loadController);
        BindCopy(_downloadController);

        _settingsUserObject.Load();
        _userInfo.Load();
        _userInfo.CreateUserId();
    }

    /// <summary>Play days are counted from the first start on.</summary>
    private void SetStartTime(DateTimeService dateTimeService)
    {
        if (!_userDateTimeObject.model.isStartTimeEmpty)
            return;
        _userDateTimeObject.model.startTime = dateTimeService.GetTime();
        _userDateTimeObject.Save();
    }
}
