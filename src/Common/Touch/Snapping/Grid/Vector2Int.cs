namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A column and a row.</summary>
public record struct Vector2Int(int x, int y)
{
    // Fields, or saves would leave them out.
    public int x = x, y = y;
}
