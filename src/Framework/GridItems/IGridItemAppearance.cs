using Quarn.Core.Asyncs;

namespace Quarn.Game.Mechanics.GridItems.Appearance;

/// <summary>An item that comes and goes by itself.</summary>
public interface IGridItemAppearance
{
    Vector2 CellPosition { get; }

    Promise Show(float duration);

    Promise Hide(float duration);
}
