using QuarnUser;

namespace MiniGames.Games.SpaceShield;

public sealed class QuarnUserModel : UserModel
{
    public int gamesComplete;
}

public sealed class QuarnUserObject : LocalUserModel<QuarnUserModel>;
