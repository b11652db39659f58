using QuarnUser;

namespace MetaGame;

public sealed class RateUsWindowUserModel : UserModel
{
    public bool Rated;
}
