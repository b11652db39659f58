namespace Engine;

/// <summary>Helps who mistyped a name.</summary>
internal static class Nearest
{
    /// <summary>"; did you mean 'DropField'?", else longer names with this word, or nothing.</summary>
    public static string Hint(string name, IEnumerable<string> names)
    {
        string[] all = [.. names.Distinct().Order(StringComparer.Ordinal)];
        if (all.MinBy(it => Distance(name, it)) is { } best && Distance(name, best) <= Math.Max(1, name.Length / 3))
            return $"; did you mean '{best}'?";
        string[] longer = [.. all.Where(it => it.Split('-').Contains(name)).Take(5)];
        return longer.Length == 0 ? "" : $"; there is {string.Join(", ", longer)}";
    }

    /// <summary>The likeliest few.</summary>
    public static IEnumerable<string> Of(string name, IEnumerable<string> names, int count = 5) =>
        names.Distinct().OrderBy(it => Distance(name, it)).ThenBy(it => it, StringComparer.Ordinal).Take(count);

    // How many letters must be changed, swapped, added or left out; a wrong capital counts half.
    private static float Distance(string a, string b)
    {
        if (Math.Abs(a.Length - b.Length) > Math.Max(1, a.Length / 3))
            return float.MaxValue;
        var steps = new float[a.Length + 1, b.Length + 1];
        for (int i = 0; i <= a.Length; i++)
        {
            for (int k = 0; k <= b.Length; k++)
            {
                if (i == 0 || k == 0)
                {
                    steps[i, k] = i + k;
                    continue;
                }
                float change = a[i - 1] == b[k - 1] ? 0 : char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[k - 1]) ? 0.5f : 1;
                steps[i, k] = Math.Min(Math.Min(steps[i - 1, k], steps[i, k - 1]) + 1, steps[i - 1, k - 1] + change);
                if (i > 1 && k > 1 && a[i - 1] == b[k - 2] && a[i - 2] == b[k - 1])
                    steps[i, k] = Math.Min(steps[i, k], steps[i - 2, k - 2] + 1);
            }
        }
        return steps[a.Length, b.Length];
    }
}
