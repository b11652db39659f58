namespace RodIroze.Games.Snake;

/// <summary>Something to eat: a letter or digit in some colour, or only a colour.</summary>
public sealed class SnakeItemSettings(string color, string letter)
{
    public string Color { get; } = color;

    public string Letter { get; } = letter;

    /// <summary>Whether eating the food answers this. Without a letter the colour counts.</summary>
    public bool IsMetBy(SnakeItemSettings food) => Letter == ""
        ? Color == food.Color
        : string.Equals(Letter, food.Letter, StringComparison.CurrentCultureIgnoreCase);
}
