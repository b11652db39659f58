using QuarnUser;

namespace Zuraverov.Kitchen.SubGames.BakeBread;

public sealed class BakeBreadModel : UserModel
{
    /// <summary>How the last loaf looks.</summary>
    public int materialIndex;
}
