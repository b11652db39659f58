namespace RodIroze.Games.Snake;

/// <summary>The worm's body follows the way of its head. It has one link for each thing eaten, and what stands on them can always be read.</summary>
public sealed class SnakeTrail : Component, IScrollListener
{
    [FromScene] private SceneObject _headBone;
    /// <summary>From one link to the next.</summary>
    [FromScene] private float _segmentLength = 2;
    [FromScene] private float _tailLength = 2;
    [FromScene] private SnakeSegment _tail;
    [FromScene] private SnakeSegmentFactory _segmentFactory;
    /// <summary>So far the way reaches back at the start.</summary>
    [FromScene] private Vector2 _startOffset = new(0.5f, 0);
    [FromScene] private int _startUpdates = 10;
    /// <summary>The hole that the worm leaves in the earth, from back to front.</summary>
    [FromScene] private List<Line> _tunnel = [];
    [FromScene] private float _tunnelLength = 2;
    private readonly SnakePolyGeometry _way = new();
    private readonly List<SnakeSegment> _segments = [];
    private List<SnakeItemSettings> _units = [];

    public event Action? NewSegments;

    /// <summary>Also the number of what is to be eaten now.</summary>
    public int SegmentCount { get; private set; }

    public bool IsLastUnit => SegmentCount == _units.Count;

    private Vector2 Head => new(_headBone.Position.X, _headBone.Position.Y);

    public void Clear()
    {
        foreach (var segment in _segments)
            segment.Object.Destroy();
        _segments.Clear();
        _units.Clear();
        SegmentCount = 0;
    }

    public void SetContent(SnakeItemSettings[] units) => _units = [.. units];

    public void AddSegments(int count)
    {
        SegmentCount += count;
        NewSegments?.Invoke();
    }

    /// <summary>After the last one has been eaten: still the last one.</summary>
    public SnakeItemSettings? GetCurrentUnit() => _units.Count == 0 ? null : _units[Math.Min(SegmentCount, _units.Count - 1)];

    public void UpdateScroll(Vector2 offset, float dt)
    {
        _way.UpdateScroll(-offset);
        _way.AddHead(Head);
        float length = _segmentLength * SegmentCount + _tailLength;
        _way.LimitLength(length + _tunnelLength);
        while (_segments.Count < SegmentCount)
            _segments.Add(_segmentFactory.Instantiate());
        for (int i = 0; i < SegmentCount; i++)
            Place(_segments[i], _segmentLength * (i + 1), -i);
        Place(_tail, length, -SegmentCount);
        UpdateText(IsTextFlipped());
        foreach (var line in _tunnel)
            for (int i = 0; i < line.Points.Length; i++)
                line.Points[i] = new Vector3(_way.GetSegmentInfo((length + _tunnelLength) * i / (line.Points.Length - 1)).Position, 0);
    }

    protected override void OnCreated()
    {
        _way.AddHead(Head);
        for (int i = 0; i < _startUpdates; i++)
        {
            _way.UpdateScroll(-_startOffset / _startUpdates);
            _way.AddHead(Head);
        }
    }

    private void Place(SnakeSegment segment, float length, int order)
    {
        var place = _way.GetSegmentInfo(length);
        segment.SetPosition(place.Position);
        segment.SetDirection(place.Direction);
        segment.SetSortingOrder(order);
    }

    /// <summary>Whether the word begins at the worm's end: it is read from the left, on a steep worm from above.</summary>
    private bool IsTextFlipped()
    {
        if (SegmentCount == 0)
            return false;
        Vector3 from = _segments[0].Position, to = from;
        int right = 0, down = 0;
        for (int i = 0; i < SegmentCount; i++)
        {
            var segment = _segments[i];
            (from, to) = (Vector3.Min(from, segment.Position), Vector3.Max(to, segment.Position));
            right += segment.Direction.X > 0 ? 1 : -1;
            down += segment.Direction.Y < 0 ? 1 : -1;
        }
        return (to.X - from.X > to.Y - from.Y ? right : down) > 0;
    }

    private void UpdateText(bool reverse)
    {
        int count = Math.Min(SegmentCount, _units.Count);
        for (int i = 0; i < count; i++)
            _segments[i].SetLetter(_units[reverse ? count - 1 - i : i]);
    }
}
