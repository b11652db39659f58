using Zuraverov.Config.UserObjects;

namespace MetaGame;

/// <summary>Loads and saves all records that the menu shares, the rewards of the doll house among them.</summary>
public sealed class UserSaveService(
    MiniGamesUserSave userSave, AppUserSave appUserSave, ZuraVerovItemsUserObject zuraVerovItemsUserObject,
    RewardUserSave rewardUserSave, StickerUserSave stickerUserSave, TutorialsUserSave tutorialUserSave)
{
    public void Load()
    {
        userSave.Load();
        appUserSave.Load();
        zuraVerovItemsUserObject.Load();
        rewardUserSave.Load();
        stickerUserSave.Load();
        tutorialUserSave.Load();
    }

    public void Save()
    {
        zuraVerovItemsUserObject.Save();
        rewardUserSave.Save();
        stickerUserSave.Save();
        userSave.Save();
        appUserSave.Save();
        tutorialUserSave.Save();
    }
}
