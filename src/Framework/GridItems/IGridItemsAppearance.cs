using Quarn.Core.Asyncs;

namespace Quarn.Game.Mechanics.GridItems.Appearance;

/// <summary>In which order a grid's items come and go.</summary>
public interface IGridItemsAppearance
{
    void SetupItems(IEnumerable<IGridItemAppearance> items);

    void ClearItemsList();

    Promise ShowItems();

    Promise HideItems();
}
