using QuarnUser;

namespace Metagame;

public class UserInfoModel : UserModel
{
    /// <summary>The device's identifier, encrypted.</summary>
    public string userId = "";
    public string analyticsId = "";

    // As last typed into the feedback form.
    public string email = "";
    public string message = "";

    /// <summary>Shows the tools for developers.</summary>
    public bool debug;
}
