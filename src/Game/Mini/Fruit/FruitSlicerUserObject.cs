using QuarnUser;

namespace MiniGames.Games.FruitSlicer;

public sealed class FruitSlicerUserModel : UserModel
{
    public int gamesCompleted;
}

public sealed class FruitSlicerUserObject : LocalUserModel<FruitSlicerUserModel>;
