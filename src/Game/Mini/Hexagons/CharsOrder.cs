namespace MiniGames.Games.Hexagons.Difficulty;

/// <summary>An alphabet. Sets of its letters are written as "А-Е, Ж".</summary>
public sealed class CharsOrder(string order)
{
    private static readonly char[] s_separators = [',', ';', ' '];

    public List<char> Parse(string charset)
    {
        var chars = new List<char>();
        foreach (string entry in charset.Split(s_separators, StringSplitOptions.RemoveEmptyEntries))
        {
            if (entry.Split('-') is [[var start, ..], [var finish, ..]])
                AddCharsRange(start, finish, chars);
            else if (entry is [var single])
                chars.Add(single);
        }
        return chars;
    }

    /// <summary>The last letter has no next one: it gives itself.</summary>
    public char Next(char value) => order.IndexOf(value) is >= 0 and var index && index + 1 < order.Length ? order[index + 1] : value;

    private void AddCharsRange(char start, char finish, List<char> chars)
    {
        int from = order.IndexOf(start), to = order.IndexOf(finish);
        if (from >= 0 && (to < 0 || to >= from))
            chars.AddRange(to < 0 ? order[from..] : order[from..(to + 1)]);
    }
}
