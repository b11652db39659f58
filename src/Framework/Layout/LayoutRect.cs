namespace Quarn.Controls.Layout;

/// <summary>
/// A rectangle anchored in the one above it; menus are made of them. Lengths are pixels of the 1920 × 1080 reference screen.
/// As it comes it fills its parent.
/// </summary>
public class LayoutRect : Component, ILayoutRect, ILayoutPoint
{
    [FromScene] private Vector2 _size;
    [FromScene] private Vector2 _pivot = new(0.5f);
    [FromScene] private Vector3 _alignPosition;
    [FromScene] private Vector2 _alignMinOffset;
    [FromScene] private Vector2 _alignMaxOffset;
    [FromScene] private Vector2 _alignMin;
    [FromScene] private Vector2 _alignMax = Vector2.One;
    [FromScene] private bool _lossyScale = true;
    [FromScene] private bool _useParentVisibleRect;
    [FromScene] private bool _enableSync;
    [FromScene] private SyncAxis _syncAxis = SyncAxis.X | SyncAxis.Y | SyncAxis.Z;
    [FromScene] private SceneObject? _syncSource;
    [FromScene] private float _syncAmount;
    private LayoutRectInfo _rectInfo;

    public virtual Vector2 Size
    {
        get => _size;
        set => _size = value;
    }

    public Vector3 Pivot => new(_pivot, 0);

    /// <summary>Where the pivot lies beside its anchor.</summary>
    public Vector3 AlignPosition
    {
        get => _alignPosition;
        set => _alignPosition = value;
    }

    public virtual LayoutRectInfo GetRectInfo() => _rectInfo;

    public virtual LayoutRectInfo GetVisibleRectInfo() => _rectInfo;

    public virtual void InitLayout(ILayoutRect parent) { }

    public virtual void BuildLayout(ILayoutRect parent, BuildLayoutArgs args)
    {
        var (position, size) = Place(parent, args.AnchorsScale, _alignPosition, _pivot);
        position = Sync(position);
        // A parent that is closed to a line has no place for anybody.
        if (float.IsNaN(position.X + position.Y + position.Z))
            return;
        Object.PlaceAt(position);
        _rectInfo = LayoutUtils.RectOf(Object, size, _pivot);
    }

    /// <summary>The rectangle that a build with another place and pivot would give.</summary>
    public LayoutRectInfo CalcRectInfo(ILayoutRect parent, float anchorsScale, Vector3 alignPosition, Vector2 pivot)
    {
        var (position, size) = Place(parent, anchorsScale, alignPosition, pivot);
        return LayoutUtils.RectOf(Object, size, pivot) with { Position = position };
    }

    /// <summary>The AlignPosition that puts the rectangle at a place in the world.</summary>
    public Vector3 CalcAlignPosition(ILayoutRect parent, Vector3 worldPosition, BuildLayoutArgs args)
    {
        var area = Area(parent, args.AnchorsScale);
        var way = worldPosition - area.GetWorldAlignPoint(Anchor(_pivot));
        return new Vector3(Vector3.Dot(way, area.AxisX), Vector3.Dot(way, area.AxisY), Vector3.Dot(way, area.AxisZ)) / (args.AnchorsScale * GetScale());
    }

    public Vector3 GetScale() => _lossyScale ? LayoutUtils.ScaleBelow(Object.Parent) : Vector3.One;

    /// <summary>In the world, with the margin in which touches still count.</summary>
    public Vector2 GetInteractionRectSize(LayoutSystem layoutSystem, float excess) =>
        _rectInfo.Size + new Vector2(layoutSystem.Scale * (layoutSystem.InteractionExcess + excess));

    public LayoutSystem? GetLayoutSystem() => LayoutUtils.GetParentLayoutSystem(Object);

    private (Vector3 Position, Vector2 Size) Place(ILayoutRect parent, float anchorsScale, Vector3 alignPosition, Vector2 pivot)
    {
        var area = Area(parent, anchorsScale);
        var own = anchorsScale * _size;
        var size = own + Vector2.Clamp(_alignMax - _alignMin, Vector2.Zero, Vector2.One) * (area.Size - own);
        var beside = anchorsScale * alignPosition * GetScale();
        return (area.GetWorldAlignPoint(Anchor(pivot)) + area.AxisX * beside.X + area.AxisY * beside.Y + area.AxisZ * beside.Z, size);
    }

    private LayoutRectInfo Area(ILayoutRect parent, float anchorsScale) =>
        (_useParentVisibleRect ? parent.GetVisibleRectInfo() : parent.GetRectInfo()).ApplyAlignOffset(_alignMinOffset * anchorsScale, _alignMaxOffset * anchorsScale);

    private Vector2 Anchor(Vector2 pivot) => _alignMin + (_alignMax - _alignMin) * Vector2.Clamp(pivot, Vector2.Zero, Vector2.One);

    private Vector3 Sync(Vector3 position)
    {
        if (!_enableSync || _syncSource == null)
            return position;
        var way = (_syncSource.Position - position) * Math.Clamp(_syncAmount, 0, 1);
        return position + new Vector3(
            _syncAxis.HasFlag(SyncAxis.X) ? way.X : 0,
            _syncAxis.HasFlag(SyncAxis.Y) ? way.Y : 0,
            _syncAxis.HasFlag(SyncAxis.Z) ? way.Z : 0);
    }
}
