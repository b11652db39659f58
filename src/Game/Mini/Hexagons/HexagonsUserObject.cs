using QuarnUser;

namespace MiniGames.Games.Hexagons;

public sealed class HexagonsUserModel : UserModel
{
    public int gamesComplete;
}

public sealed class HexagonsUserObject : LocalUserModel<HexagonsUserModel>;
