using System.Globalization;
using System.Text;

namespace RodIroze.Games.Puzzle;

/// <summary>What a side of a piece looks like. A tab fits into its neighbour's blank.</summary>
public enum PuzzleSide { Straight, Tab, Blank }

/// <summary>The outline of a piece, from its four sides.</summary>
public sealed record PuzzleOutline(PuzzleSide Top, PuzzleSide Right, PuzzleSide Bottom, PuzzleSide Left)
{
    // Curves along a side from 0 to 1, and how far they stand out: a shoulder, the neck, the round head, and the same back.
    private static readonly Vector2[] s_tab =
    [
        new(0.18f, 0), new(0.41f, -0.03f), new(0.43f, 0.04f), new(0.445f, 0.09f), new(0.365f, 0.1f), new(0.365f, 0.175f), new(0.365f, 0.3f), new(0.635f, 0.3f), new(0.635f, 0.175f),
        new(0.635f, 0.1f), new(0.555f, 0.09f), new(0.57f, 0.04f), new(0.59f, -0.03f), new(0.82f, 0), new(1, 0),
    ];

    /// <summary>Of all pieces, row by row. Chance decides at each cut which of the two neighbours has the tab; the picture's border is straight.</summary>
    public static PuzzleOutline[] Of(PuzzleSettings size)
    {
        var (width, height) = size;
        var outlines = new PuzzleOutline[size.Count];
        for (int i = 0; i < outlines.Length; i++)
        {
            int column = i % width, row = i / width;
            outlines[i] = new PuzzleOutline(
                Top: row > 0 ? Fitting(outlines[i - width].Bottom) : PuzzleSide.Straight,
                Right: column < width - 1 ? Any() : PuzzleSide.Straight,
                Bottom: row < height - 1 ? Any() : PuzzleSide.Straight,
                Left: column > 0 ? Fitting(outlines[i - 1].Right) : PuzzleSide.Straight);
        }
        return outlines;

        static PuzzleSide Any() => Dice.Int(0, 2) == 0 ? PuzzleSide.Tab : PuzzleSide.Blank;

        static PuzzleSide Fitting(PuzzleSide other) => other == PuzzleSide.Tab ? PuzzleSide.Blank : PuzzleSide.Tab;
    }

    /// <summary>As a path of SVG, for a cell of this size about this middle.</summary>
    public string Path(Vector2 middle, Vector2 cell)
    {
        var path = new StringBuilder("M");
        Add(new Vector2(-0.5f, -0.5f));
        Side(Top, along => new Vector2(along.X - 0.5f, -0.5f - along.Y));
        Side(Right, along => new Vector2(0.5f + along.Y, along.X - 0.5f));
        Side(Bottom, along => new Vector2(0.5f - along.X, 0.5f + along.Y));
        Side(Left, along => new Vector2(-0.5f - along.Y, 0.5f - along.X));
        return path.Append('Z').ToString();

        void Side(PuzzleSide side, Func<Vector2, Vector2> place)
        {
            path.Append(side == PuzzleSide.Straight ? 'L' : 'C');
            foreach (var point in side == PuzzleSide.Straight ? [Vector2.UnitX] : s_tab)
                Add(place(side == PuzzleSide.Blank ? point with { Y = -point.Y } : point));
        }

        void Add(Vector2 point)
        {
            var place = middle + point * cell;
            path.Append(CultureInfo.InvariantCulture, $"{place.X:0.##} {place.Y:0.##} ");
        }
    }
}
