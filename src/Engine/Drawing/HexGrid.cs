namespace Engine;

/// <summary>Cells with six neighbours each. A higher row stands half a cell farther to the right, so that a figure of cells keeps its shape wherever it is moved.</summary>
public class HexGrid : Component
{
    /// <summary>From the middle of one cell to that of the next, in units.</summary>
    public float Size { get; set; } = 1;

    /// <summary>The middle of the cell.</summary>
    public Vector3 ToWorld(int column, int row) =>
        Vector3.Transform(new Vector3(column + row / 2f, row * MathF.Sqrt(3) / 2, 0) * Size, Object.ToWorld);
}
