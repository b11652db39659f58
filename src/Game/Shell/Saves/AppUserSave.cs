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
            if (string.IsNullOrEmpty(userData.FirstLaunchTime))
            {
                FirstLaunchTime = DateTime.Now;
                Save();
            }
            return JsonSerializer.Deserialize<DateTime>(userData.FirstLaunchTime);
        }
        set => userData.FirstLaunchTime = JsonSerializer.Serialize(value);
    }
}
