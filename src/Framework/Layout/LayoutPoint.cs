namespace Quarn.Controls.Layout;

/// <summary>Keeps its object at a point of the rectangle above it.</summary>
public class LayoutPoint : Component, ILayoutPoint
{
    [FromScene] private Vector3 _alignPosition;
    [FromScene] private Vector2 _align = new(0.5f);
    [FromScene] private bool _lossyScale = true;
    [FromScene] private bool _useParentVisibleRect;

    /// <summary>Narrow screens first.</summary>
    public static int SortedProportionsComparison(LayoutProportionsAlign x, LayoutProportionsAlign y) => x.Aspect.CompareTo(y.Aspect);

    public virtual void InitLayout(ILayoutRect parent) { }

    public virtual void BuildLayout(ILayoutRect parent, BuildLayoutArgs args) => Object.PlaceAt(CalcWorldPosition(parent, _alignPosition, args));

    public Vector3 CalcWorldPosition(ILayoutRect parent, Vector3 alignPosition, BuildLayoutArgs args)
    {
        var area = Area(parent);
        var beside = args.AnchorsScale * alignPosition * GetScale();
        return area.GetWorldAlignPoint(_align) + area.AxisX * beside.X + area.AxisY * beside.Y + area.AxisZ * beside.Z;
    }

    /// <summary>The align position that puts the object at a place in the world.</summary>
    public Vector3 CalcAlignPosition(ILayoutRect parent, Vector3 worldPosition, BuildLayoutArgs args)
    {
        var area = Area(parent);
        var way = worldPosition - area.GetWorldAlignPoint(_align);
        return new Vector3(Vector3.Dot(way, area.AxisX), Vector3.Dot(way, area.AxisY), Vector3.Dot(way, area.AxisZ)) / (args.AnchorsScale * GetScale());
    }

    public Vector3 GetScale() => _lossyScale ? LayoutUtils.ScaleBelow(Object.Parent) : Vector3.One;

    private LayoutRectInfo Area(ILayoutRect parent) => _useParentVisibleRect ? parent.GetVisibleRectInfo() : parent.GetRectInfo();
}
