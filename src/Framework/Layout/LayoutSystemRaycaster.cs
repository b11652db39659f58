namespace Quarn.Controls.Layout;

/// <summary>Finds the target of the layout under a finger.</summary>
[Needs(typeof(LayoutSystem))]
public class LayoutSystemRaycaster : Raycaster
{
    [FromScene] private LayoutSystem _layoutSystem;

    public LayoutSystemRaycaster() => Rank = 2;

    public override void Cast(Pointer pointer, List<Hit> hits)
    {
        if (_layoutSystem.GetLayoutCamera() is not { } camera || camera == null)
            return;
        Camera = camera;
        var rect = _layoutSystem.GetRectInfo();
        var plane = new Plane(rect.AxisZ, -Vector3.Dot(rect.AxisZ, rect.Position));
        var ray = camera.ScreenRay(pointer.Position);
        if (!ray.Hits(plane, out float distance))
            return;
        var point = ray.At(distance);
        if (_layoutSystem.GetInteractiveNode(point, EmptyFilter) is { } node)
            hits.Add(new Hit(node.Transform, node.RectEvents, point, 0));
    }

    public static bool EmptyFilter(LayoutInteractiveRectNode node) => true;

    public static bool PointerFilter(LayoutInteractiveRectNode node) =>
        node.RectEvents is IHoverable or IPressable or IReleasable or IClickable;

    public static bool DragFilter(LayoutInteractiveRectNode node) => node.RectEvents is IDraggable;

    public static Predicate<LayoutInteractiveRectNode> GetFilter(Pointer pointer) => pointer.IsDragging ? DragFilter : PointerFilter;
}
