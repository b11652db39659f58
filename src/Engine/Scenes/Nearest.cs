namespace Engine;

/// <summary>Helps who mistyped a name.</summary>
internal static class Nearest
{
    /// <summary>"; did you mean 'DropField'?", or nothing when no name is near.</summary>
    public static string Hint(string name, IEnumerable<string> names)
    {
        var best = names.Distinct().Select(it => (Name: it, Distance: Distance(name, it))).OrderBy(it => it.Distance).ThenBy(it => it.Name, StringComparer.Ordinal).FirstOrDefault();
        return best.Name != null && best.Distance <= Math.Max(1, name.Length / 3) ? $"; did you mean '{best.Name}'?" : "";
    }

    // How many letters must be changed, added or left out; a wrong capital counts half.
    private static float Distance(string a, string b)
    {
        if (Math.Abs(a.Length - b.Length) > Math.Max(1, a.Length / 3))
            return float.MaxValue;
        var above = new float[b.Length + 1];
        for (int k = 0; k <= b.Length; k++)
            above[k] = k;
        for (int i = 1; i <= a.Length; i++)
        {
            float corner = above[0];
            above[0] = i;
            for (int k = 1; k <= b.Length; k++)
            {
                float change = a[i - 1] == b[k - 1] ? 0 : char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[k - 1]) ? 0.5f : 1;
                (corner, above[k]) = (above[k], Math.Min(Math.Min(above[k - 1], above[k]) + 1, corner + change));
            }
        }
        return above[^1];
    }
}
