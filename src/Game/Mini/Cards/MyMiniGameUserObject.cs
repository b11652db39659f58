using QuarnUser;

namespace MiniGames.Games.MyMiniGame;

public sealed class MyMiniGameUserModel : UserModel
{
    public int gamesComplete;
}

public sealed class MyMiniGameUserObject : LocalUserModel<MyMiniGameUserModel>;
