namespace MiniGames.Games.Hexagons.LevelsEditor;

public enum HexagonType
{
    None = 0,
    Flat = 1,

    /// <summary>Here the friend lands. One in each land.</summary>
    Start = 2,

    /// <summary>May carry an answer.</summary>
    Letter = 3,
}

/// <summary>A place on the comb. A higher row stands half a cell farther to the right.</summary>
public readonly record struct HexagonCell(int Column, int Row)
{
    public static HexagonCell operator +(HexagonCell a, HexagonCell b) => new(a.Column + b.Column, a.Row + b.Row);

    public static HexagonCell operator -(HexagonCell a, HexagonCell b) => new(a.Column - b.Column, a.Row - b.Row);
}

public readonly record struct LevelTileData(HexagonType type, HexagonCell position);

/// <summary>
/// A land of hexagons, drawn with letters as it is seen: S is the start, L may carry a letter, o is wax, a dot is nothing.
/// Two signs are one hexagon, and each line is shifted by one sign against the next.
/// </summary>
public sealed class LevelModel : Asset
{
    [FromScene] private string _map = "";
    private List<LevelTileData> _tiles = [];

    /// <summary>From the lowest row up, each from left to right.</summary>
    public IReadOnlyList<LevelTileData> GetData() => _tiles;

    protected override void OnLoaded() => _tiles = Read(_map);

    private static List<LevelTileData> Read(string map)
    {
        var lines = map.TrimEnd().Split('\n');
        int top = (lines.Length - 1) / 2, middle = lines.Max(line => line.TrimEnd().Length) / 2;
        var tiles = new List<LevelTileData>();
        int? shift = null;
        for (int row = top - lines.Length + 1; row <= top; row++)
        {
            string line = lines[top - row];
            for (int i = 0; i < line.Length; i++)
            {
                var type = line[i] switch
                {
                    'o' => HexagonType.Flat,
                    'S' => HexagonType.Start,
                    'L' => HexagonType.Letter,
                    ' ' or '.' => HexagonType.None,
                    var sign => throw new FormatException($"'{sign}' is no hexagon: S, L, o or a dot"),
                };
                if (type == HexagonType.None)
                    continue;
                shift ??= (i - middle - row) & 1;
                int halves = i - middle - row - shift.Value;
                if ((halves & 1) != 0)
                    throw new FormatException($"the hexagon '{line[i]}' stands between two cells in the line '{line}'");
                tiles.Add(new LevelTileData(type, new HexagonCell(halves / 2, row)));
            }
        }
        return tiles;
    }
}
