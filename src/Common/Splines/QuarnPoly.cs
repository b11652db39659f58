namespace QuarnGeometry.Core;

public class QuarnPoly(IEnumerable<Vector3> points) : IQuarnPoly
{
    private readonly List<Vector3> _points = [.. points];

    public Vector3 this[int i] => _points[i];

    public bool loop { get; set; }

    public int count => _points.Count;
}
