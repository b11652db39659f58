using Quarn.Storage.UserModel;

namespace MetaGame;

/// <summary>Where the child left the main menu.</summary>
public sealed class MainMenuUserSave : QuarnUserModel<MainMenuUserSaveData>;
