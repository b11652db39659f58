using QuarnUser;

namespace Metagame;

public class SettingsModel : UserModel
{
    public bool muteMusic;

    /// <summary>Effects and the interface; voices always speak.</summary>
    public bool muteSound;
}
