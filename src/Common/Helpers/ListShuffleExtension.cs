/// <summary>In no namespace, so that every game has it at hand.</summary>
public static class ListShuffleExtension
{
    /// <summary>With the game's own chance: the same seed gives the same order.</summary>
    public static void Shuffle<T>(this List<T> list)
    {
        for (int n = list.Count; n > 1; n--)
        {
            int r = Dice.Int(0, n);
            (list[r], list[n - 1]) = (list[n - 1], list[r]);
        }
    }
}
