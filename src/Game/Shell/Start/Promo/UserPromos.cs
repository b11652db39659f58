using QuarnUser;

namespace StartScene;

public sealed class UserPromos : UserModel
{
    /// <summary>The title screen was left once.</summary>
    public bool promosUnlocked;
    public List<UserPromo> promos = [];
}
