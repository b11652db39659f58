using QuarnUser;

namespace MiniGames.Praise;

public sealed class PraiseUserModel : UserModel
{
    /// <summary>Who praises next.</summary>
    public int characterIndex;
}

/// <summary>Those who praise take turns, also from one start of the program to the next.</summary>
public sealed class PraiseUserObject : LocalUserModel<PraiseUserModel>;
