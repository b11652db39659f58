namespace RodIroze.Games.Snake;

/// <summary>Something to eat: a letter or digit in some colour, or only a colour.</summary>
public sealed class SnakeItemSettings(string color, string letter)
{
    public string Color { get; } = color;

    public string Letter { get; } = letter;
}
