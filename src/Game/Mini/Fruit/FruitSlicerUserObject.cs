using QuarnUser;

namespace MiniGames.Games.FruitSlicer;

public sealed class FruitSlicerUserModel : UserModel
{
    public int gamesCompleted;

    /// <summary>Lost since the last game that was won.</summary>
    public int gamesLost;

    /// <summary>The child has been told to leave the prickly one alone.</summary>
    public bool isWarned;
}

public sealed class FruitSlicerUserObject : LocalUserModel<FruitSlicerUserModel>;
