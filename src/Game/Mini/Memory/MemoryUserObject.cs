using QuarnUser;

namespace MiniGames.Games.Memory;

public sealed class MemoryUserModel : UserModel
{
    public int gamesComplete;

    /// <summary>The hand has shown how to begin.</summary>
    public bool notFirstStartGame;
}

public sealed class MemoryUserObject : LocalUserModel<MemoryUserModel>;
