namespace Quarn.Game.Mechanics.GridItems;

public abstract class GridConfigBase : Asset
{
    public abstract IGrid CreateGrid(Vector2 rootPoint, int itemsCount, Vector2 gridSize);
}
