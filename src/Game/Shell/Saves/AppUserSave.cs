using System.Globalization;
using System.Text.Json;
using Quarn.Storage.UserModel;

namespace MetaGame;

/// <summary>Whether and when the program was started first.</summary>
public sealed class AppUserSave : QuarnUserModel<AppUserSaveData>
{
    /// <summary>Saves of older versions lack it: then it is now, from the first look on.</summary>
    public DateTime FirstLaunchTime
    {
        get
        {
            if (!DateTime.TryParse(userData.FirstLaunchTime.Trim('"'), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var time))
            {
                FirstLaunchTime = time = DateTime.Now;
                Save();
            }
            return time;
        }
        set => userData.FirstLaunchTime = JsonSerializer.Serialize(value);
    }
}
