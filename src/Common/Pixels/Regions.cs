namespace Quarn.Fx.Sprites;

/// <summary>Pieces of a picture: neighbouring pixels that belong together.</summary>
public static class Regions
{
    /// <summary>The places of a line drawing that can be coloured, from its first pixel on. Ink is 0.</summary>
    public static List<List<int>> Find(byte[] values, int width) => Find(values.Length, width, at => values[at] != 0, (_, _) => true);

    public static List<List<int>> Find(int count, int width, Func<int, bool> counts, Func<int, int, bool> belongTogether)
    {
        bool[] seen = new bool[count];
        var regions = new List<List<int>>();
        for (int start = 0; start < count; start++)
        {
            if (seen[start] || !counts(start))
                continue;
            seen[start] = true;
            List<int> region = [start];
            regions.Add(region);
            for (int i = 0; i < region.Count; i++)
                foreach (int next in Neighbours(region[i], count, width))
                    if (!seen[next] && counts(next) && belongTogether(region[i], next))
                    {
                        seen[next] = true;
                        region.Add(next);
                    }
        }
        return regions;
    }

    public static IEnumerable<int> Neighbours(int at, int count, int width)
    {
        if (at % width > 0)
            yield return at - 1;
        if (at % width < width - 1)
            yield return at + 1;
        if (at >= width)
            yield return at - width;
        if (at < count - width)
            yield return at + width;
    }
}
