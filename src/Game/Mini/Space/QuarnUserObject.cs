using QuarnUser;

namespace MiniGames.Games.Quarn;

public sealed class QuarnUserModel : UserModel
{
    public int gamesComplete;

    /// <summary>Lost since the last game that was won.</summary>
    public int gamesLost;
}

public sealed class QuarnUserObject : LocalUserModel<QuarnUserModel>;
