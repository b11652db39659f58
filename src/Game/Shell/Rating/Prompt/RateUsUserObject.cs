using QuarnUser;

namespace Mechanics.RateUs;

public sealed class RateUsModel : UserModel
{
    /// <summary>Never again.</summary>
    public bool isShow;

    /// <summary>How many games were finished when the parents were asked last.</summary>
    public int shownAt;
}

public sealed class RateUsUserObject : LocalUserModel<RateUsModel>;
