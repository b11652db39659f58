namespace Quarn.Game.Mechanics.GridItems;

public interface IGrid
{
    Vector2 CellSize { get; }

    /// <summary>The middles of the cells.</summary>
    Vector2[] GetCells();
}
