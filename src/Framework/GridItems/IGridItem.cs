namespace Quarn.Game.Mechanics.GridItems;

public interface IGridItem
{
    void SetCellPosition(Vector2 position);

    void SetCellSize(Vector2 size);
}
