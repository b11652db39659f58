using Quarn.Sheets.Api;

namespace MetaGame;

public sealed class MetaGameSettingsConfig : SettingSheet<MetaGameSettings>;
