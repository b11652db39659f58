namespace Quarn.Game.Mechanics.GridItems.Appearance;

public abstract class GridItemAppearenceConfigBase : Asset
{
    public abstract IGridItemsAppearance CreateAppearance();
}
