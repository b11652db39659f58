namespace SaveKill;

/// <summary>A record whose parts must fit together.</summary>
internal sealed class Diary
{
    public int day;
    public int[] pages = [];

    public bool IsWhole => pages.Length == 100 + day % 1000 && pages.All(page => page == day);

    public static Diary Of(int day) => new() { day = day, pages = [.. Enumerable.Repeat(day, 100 + day % 1000)] };
}
