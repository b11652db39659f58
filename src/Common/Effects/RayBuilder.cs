namespace Utils.Meshes.Rays;

/// <summary>How a ray of light widens on its way, and where it is soft.</summary>
public sealed class RayConfig
{
    /// <summary>Half the width at both ends.</summary>
    [FromScene] public float topR = 1, bottomR = 2;

    /// <summary>The soft share of each half, and of the height.</summary>
    [FromScene] public float smooth = 0.25f, bottomSmooth = 0.5f;
    [FromScene] public Color mainColor = Color.White, cornerColor0 = Color.White;
    [FromScene] public Color cornerColor1 = new(0, 0, 0, 0), bottomColor = new(0, 0, 0, 0);
}

/// <summary>Builds the flat mesh of a ray: bright in the middle, soft at its sides and its foot.</summary>
public sealed class RayBuilder
{
    private const int Rows = 3, Columns = 5;

    public Vector3 top, bottom;
    public RayConfig config = new();

    public void Create(Mesh mesh)
    {
        float inner = 1 - config.smooth;
        float[] sides = [-1, -inner, 0, inner, 1], across = [0, inner / 2, 0.5f, 1 - inner / 2, 1];
        Color[] colors = [config.cornerColor1, config.cornerColor0, config.mainColor, config.cornerColor0, config.cornerColor1];
        float[] heights = [0, Math.Clamp(1 - config.bottomSmooth, 0, 1), 1], up = [1, 1 - config.bottomSmooth, 0];
        mesh.Points = [.. Each((row, column) => Vector3.Lerp(top + Vector3.UnitX * config.topR * sides[column], bottom + Vector3.UnitX * config.bottomR * sides[column], heights[row]))];
        mesh.Uv = [.. Each((row, column) => new Vector2(across[column], up[row]))];
        mesh.Colors = [.. Each((row, column) => row == Rows - 1 ? config.bottomColor : colors[column])];
        mesh.Triangles = MeshIndexer.Grid(Rows, Columns);
    }

    private static IEnumerable<T> Each<T>(Func<int, int, T> make) => Enumerable.Range(0, Rows * Columns).Select(at => make(at / Columns, at % Columns));
}
