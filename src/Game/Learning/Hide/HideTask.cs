namespace RodIroze.Games.Hide;

/// <summary>Which fireflies to find and which others fly among them: letters and numbers to carry, or names of fireflies in their colour.</summary>
public sealed class HideTask
{
    public string[] CorrectFireflies { get; set; } = [];

    public string[] WrongFireflies { get; set; } = [];

    /// <summary>Which fireflies carry the letters.</summary>
    public int GlobalColor { get; set; }

    /// <param name="task">The right ones, a semicolon, the others: "А А;О М".</param>
    public void Setup(string task)
    {
        string line = task.Replace("\r", "").Replace("\n", "");
        int end = line.IndexOf(';');
        if (end < 0)
            throw new FormatException($"No ';' parts the right fireflies from the others in '{task}'");
        CorrectFireflies = Items(line[..end]);
        WrongFireflies = Items(line[(end + 1)..]);
        if (CorrectFireflies.Length == 0)
            throw new FormatException($"No firefly is to be found in '{task}'");
    }

    public void SetGlobalColor(int color) => GlobalColor = color;

    private static string[] Items(string part) => part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
