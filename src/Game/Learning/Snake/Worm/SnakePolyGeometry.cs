using QuarnGeometry.Core;

namespace RodIroze.Games.Snake;

/// <summary>The way that the head has gone, from the head backwards.</summary>
public sealed class SnakePolyGeometry
{
    private readonly PolyLengthList<Vector2> _polyLength = new(Vector2.Distance, Vector2.Lerp);
    /// <summary>How far the world has come. The points don't move in it.</summary>
    private Vector2 _scroll;

    public int Count => _polyLength.Vertices.Count;

    public void AddHead(Vector2 head) => _polyLength.InsertFirst(head - _scroll);

    public void LimitLength(float length) => _polyLength.LimitLength(length);

    /// <summary>Moves with the world.</summary>
    public void UpdateScroll(Vector2 offset) => _scroll += offset;

    /// <summary>The point so far behind the head, and the direction away from the head there.</summary>
    public SegmentInfo GetSegmentInfo(float length)
    {
        var place = _polyLength.GetLookupResult(length);
        Vector2 near = _polyLength.GetPoint(place.Min), far = _polyLength.GetPoint(place.Max), way = far - near;
        return new SegmentInfo(_scroll + near + Math.Clamp(place.U, 0, 1) * way, way.Length() > 1e-5f ? Vector2.Normalize(way) : Vector2.Zero);
    }
}
