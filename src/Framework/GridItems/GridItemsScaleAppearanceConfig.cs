namespace Quarn.Game.Mechanics.GridItems.Appearance;

public class GridItemsScaleAppearanceConfig : GridItemAppearenceConfigBase
{
    [FromScene] private float _showElementDuration = 1;
    [FromScene] private float _hideElementDuration = 1;
    [FromScene] private float _rowScaleDelay = 0.5f;

    public override IGridItemsAppearance CreateAppearance() => new GridItemsScaleAppearance(_showElementDuration, _hideElementDuration, _rowScaleDelay);
}
