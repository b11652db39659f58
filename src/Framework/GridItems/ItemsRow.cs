namespace Quarn.Game.Mechanics.GridItems.Grid.SteppedRows;

/// <summary>Cells beside each other about a middle.</summary>
public sealed class ItemsRow(Vector2 center, int itemsAmount, float cellSize, float cellsDistance)
{
    public Vector2[] CalcPositions()
    {
        var positions = new Vector2[itemsAmount];
        for (int i = 0; i < itemsAmount; i++)
            positions[i] = center with { X = center.X + (cellSize + cellsDistance) * (i - (itemsAmount - 1) / 2f) };
        return positions;
    }
}
