namespace Quarn.Controls.Layout;

/// <summary>Shows a picture at its reference size: 100 px of it take 100 px of the 1920 × 1080 screen.</summary>
public class LayoutScale : Component, ILayoutScale
{
    public virtual void InitLayout(ILayoutRect parent) { }

    public virtual void BuildLayoutScale(ILayoutRect parent, BuildLayoutScaleArgs args) => Object.LocalScale = new Vector3(args.ItemsScale);
}
