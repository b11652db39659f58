using System.Globalization;

namespace RodIroze.Games.Puzzle;

/// <summary>Into how many columns and rows the picture is cut.</summary>
public sealed record PuzzleSettings(int Width, int Height)
{
    public int Count => Width * Height;

    /// <summary>For the number of pieces that the child has chosen in the menu; nine for any other.</summary>
    public static PuzzleSettings Of(string menuResult) => int.TryParse(menuResult, NumberStyles.Integer, CultureInfo.InvariantCulture, out int count) ? count switch
    {
        4 => new PuzzleSettings(2, 2),
        6 => new PuzzleSettings(3, 2),
        16 => new PuzzleSettings(4, 4),
        25 => new PuzzleSettings(5, 5),
        _ => new PuzzleSettings(3, 3),
    } : new PuzzleSettings(3, 3);
}
