using QuarnUser;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Remembers whose turn it is, so that the child meets both bosses.</summary>
public sealed class KillBacteriasUserData : LocalUserObject
{
    [Saved] private int bossIndex;

    /// <summary>The place in a list of so many. The next one is saved at once.</summary>
    public int QueryBossIndex(int count)
    {
        int index = bossIndex % count;
        bossIndex = (index + 1) % count;
        Save();
        return index;
    }
}
