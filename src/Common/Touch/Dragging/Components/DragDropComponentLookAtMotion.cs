namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>The thing faces the way it is carried.</summary>
public class DragDropComponentLookAtMotion : DragDropComponent, IMotionEntryDragDropInject
{
    private const float Nearest = 0.01f;

    private MotionEntryDragDropBase _entry;
    private PositionsHistory _pointsHistory;

    /// <summary>Over so many points the way is measured.</summary>
    [FromScene] public int pointsHistoryCount = 8;

    public void Inject(MotionEntryDragDropBase entry) => _entry = entry;

    public override void Init()
    {
        _pointsHistory = new PositionsHistory(pointsHistoryCount, Nearest);
        _entry.onStart += (_, _) => _pointsHistory.Clear();
        _entry.onProjection += (_, e) =>
        {
            _pointsHistory.Point(e.projectionOrigin);
            var way = Calc.Normal(_pointsHistory.CalcDirection() with { Y = 0 });
            if (way != Vector3.Zero)
                e.targetRotation = Calc.Look(way, Vector3.UnitY);
        };
    }
}

/// <summary>The last points of a way; very near ones count once.</summary>
public class PositionsHistory(int pointsLimit, float eps)
{
    private readonly Vector3[] _points = new Vector3[pointsLimit];
    private int _count;

    public void Point(Vector3 point)
    {
        if (_count > 0 && Vector3.Distance(_points[_count - 1], point) < eps)
            return;
        if (_count == pointsLimit)
            Array.Copy(_points, 1, _points, 0, --_count);
        _points[_count++] = point;
    }

    public Vector3 CalcDirection() => _count < 2 ? Vector3.Zero : Calc.Normal(_points[_count - 1] - _points[0]);

    public void Clear() => _count = 0;
}
