namespace Quarn.Core.Collections;

public static class ListExtension
{
    public static void Shuffle<T>(this IList<T> list)
    {
        for (int n = list.Count; n > 0; n--)
        {
            int k = Dice.Int(0, n);
            (list[k], list[n - 1]) = (list[n - 1], list[k]);
        }
    }

    public static List<T> ShuffleElements<T>(this IEnumerable<T> sequence)
    {
        var list = sequence.ToList();
        list.Shuffle();
        return list;
    }

    /// <summary>Nothing of nothing.</summary>
    public static T? GetRandom<T>(this IEnumerable<T>? sequence)
    {
        int count = sequence?.Count() ?? 0;
        return count == 0 ? default : sequence!.ElementAt(Dice.Int(0, count));
    }

    public static T? RemoveRandom<T>(this IList<T>? list)
    {
        if (list == null || list.Count == 0)
            return default;
        int index = Dice.Int(0, list.Count);
        var item = list[index];
        list.RemoveAt(index);
        return item;
    }

    /// <summary>The first of the smallest distance; distances that are no numbers or endless don't count.</summary>
    public static T? Nearest<T>(this IEnumerable<T> sequence, Func<T, float> distance)
    {
        T? nearest = default;
        float least = float.MaxValue;
        foreach (var item in sequence)
        {
            float length = distance(item);
            if (length < least)
                (nearest, least) = (item, length);
        }
        return nearest;
    }
}
