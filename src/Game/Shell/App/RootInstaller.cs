using Configs;
using Localization;
using Metagame;
using Quarn.Core.CrossPromo;
using QuarnUser.UserSaves;
using ScenesLoading;
using Utils.Analytics;
using Utils.UI;
using Velko.SoundSystem;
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
    [FromScene] private StatisticsUserObject _statisticsUserObject;
    [FromScene] private SettingsUserObject _settingsUserObject;
    [FromScene] private TimeScaleRestore _timeScaleRestore;
    [FromScene] private SoundController _soundController;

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
        Bind<ICrossPromoService, CrossPromoService>();
        Bind<LocalizationController>();
        BindCopy(_soundController);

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
