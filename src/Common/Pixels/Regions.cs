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
            {
                int at = region[i];
                foreach (int step in (ReadOnlySpan<int>)[-1, 1, -width, width])
                {
                    int next = at + step;
                    if (!IsBeside(at, next, count, width) || seen[next] || !counts(next) || !belongTogether(at, next))
                        continue;
                    seen[next] = true;
                    region.Add(next);
                }
            }
        }
        return regions;
    }

    public static IEnumerable<int> Neighbours(int at, int count, int width) =>
        new[] { at - 1, at + 1, at - width, at + width }.Where(next => IsBeside(at, next, count, width));

    // Not beyond the picture, nor from the end of one row to the beginning of another.
    private static bool IsBeside(int at, int next, int count, int width) =>
        next >= 0 && next < count && ((next - at) % width == 0 || next / width == at / width);
}
