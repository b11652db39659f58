using Quarn.Game.Mechanics.GridItems;

namespace RodIroze.Games.Examples.Flowers;

/// <summary>One row of flowers while there is room, large ones if they are few, else two rows of smaller ones, the back row in the gaps of the front row.</summary>
public sealed class FlowerBedConfig : GridConfigBase
{
    [FromScene] private int _mostInRow = 4;
    [FromScene] private float _flowerSize = 2.57f;
    [FromScene] private float _smallFlowerSize = 2.14f;
    [FromScene] private int _mostLarge = 2;
    [FromScene] private float _largeFlowerSize = 3.2f;
    [FromScene] private float _rowDistance = 1.33f;

    public override IGrid CreateGrid(Vector2 rootPoint, int itemsCount, Vector2 gridSize)
    {
        bool isOneRow = itemsCount <= _mostInRow;
        int front = isOneRow ? itemsCount : (itemsCount + 1) / 2, back = itemsCount - front;
        float size = itemsCount <= _mostLarge ? _largeFlowerSize : isOneRow ? _flowerSize : _smallFlowerSize;
        // Large ones are higher, not deeper in the earth.
        float up = MathF.Max(0, size - _flowerSize) / 2;
        // Rows of the same length stand a quarter to the left and to the right.
        float shift = front == back ? 0.25f : 0;
        float distance = MathF.Min(size, gridSize.X / (front + 2 * shift));
        // The front row comes last, so that it is drawn over the other.
        return new FlowerBed(new Vector2(size), [.. Row(back, shift, _rowDistance), .. Row(front, -shift, up)]);

        IEnumerable<Vector2> Row(int count, float right, float height) =>
            Enumerable.Range(0, count).Select(i => rootPoint + new Vector2((i - (count - 1) / 2f + right) * distance, height));
    }

    private sealed record FlowerBed(Vector2 CellSize, Vector2[] Cells) : IGrid
    {
        public Vector2[] GetCells() => Cells;
    }
}
