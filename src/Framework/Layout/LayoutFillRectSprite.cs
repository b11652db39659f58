namespace Quarn.Controls.Layout;

/// <summary>Stretches its picture, sliced or tiled, over the whole rectangle above it.</summary>
public class LayoutFillRectSprite : Component, ILayoutPoint
{
    [FromScene] private Picture _spriteRenderer;

    public virtual void InitLayout(ILayoutRect parent) { }

    public virtual void BuildLayout(ILayoutRect parent, BuildLayoutArgs args)
    {
        var area = parent.GetVisibleRectInfo();
        // A sprite's pivot is a share of its size already.
        Object.PlaceAt(area.GetWorldAlignPoint(_spriteRenderer.Sprite?.Pivot ?? new Vector2(0.5f)));
        Object.LocalScale = new Vector3(args.ItemsScale);
        _spriteRenderer.Size = area.Size / args.ItemsScale;
    }
}
