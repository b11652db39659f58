using Quarn.Core;

namespace MetaGame.Tutorials;

/// <summary>A thin veil behind a hand that leaves bright what the hand shows.</summary>
public sealed class TutorialBlackout : Component
{
    [FromScene] private BoolAnimator _visibleAnimator;
    [FromScene] private Model _veil;
    /// <summary>Larger than every window.</summary>
    [FromScene] private Vector2 _size = new(60, 60);
    /// <summary>Between its points; the less, the rounder the spots.</summary>
    [FromScene] private float _step = 1;
    [FromScene] private float _softness = 2;
    private readonly List<VeilSpot> _spots = [];
    private readonly List<Vector3> _drawn = [];

    public void SetVisible(bool value) => _visibleAnimator.SetValue(value);

    public void Add(VeilSpot spot) => _spots.Add(spot);

    public void Remove(VeilSpot spot) => _spots.Remove(spot);

    protected override void OnCreated()
    {
        int columns = (int)(_size.X / _step), rows = (int)(_size.Y / _step);
        var triangles = new List<int>();
        for (int y = 0; y < rows; y++)
        {
            for (int x = 0; x < columns; x++)
            {
                int corner = y * (columns + 1) + x, above = corner + columns + 1;
                triangles.AddRange([corner, above, corner + 1, corner + 1, above, above + 1]);
            }
        }
        _veil.Mesh = new Mesh
        {
            Points = [.. Enumerable.Range(0, (columns + 1) * (rows + 1)).Select(i => new Vector3(i % (columns + 1) * _step - _size.X / 2, i / (columns + 1) * _step - _size.Y / 2, 0))],
            Colors = [.. Enumerable.Repeat(Color.White, (columns + 1) * (rows + 1))],
            Triangles = [.. triangles],
        };
    }

    protected override void OnLateFrame()
    {
        if (_spots.Count == 0 || !HasChanged())
            return;
        var mesh = _veil.Mesh;
        for (int i = 0; i < mesh.Points.Length; i++)
            mesh.Colors[i] = new Color(1, 1, 1, Darkness(mesh.Points[i]));
        mesh.Changed();
    }

    /// <summary>Of a point of the veil: 0 in a spot, 1 far from all.</summary>
    private float Darkness(Vector3 point)
    {
        float darkness = 1;
        foreach (var spot in _drawn)
        {
            float away = Vector2.Distance(new Vector2(point.X, point.Y), new Vector2(spot.X, spot.Y)) - spot.Z;
            darkness *= Ease.Smooth.At(Math.Clamp(away / _softness, 0, 1));
        }
        return darkness;
    }

    // Place and radius of each spot, seen from the veil.
    private bool HasChanged()
    {
        bool hasChanged = _drawn.Count != _spots.Count;
        if (hasChanged)
        {
            _drawn.Clear();
            _drawn.AddRange(_spots.Select(_ => Vector3.Zero));
        }
        for (int i = 0; i < _spots.Count; i++)
        {
            var place = (_spots[i].Object.Position - Object.Position) with { Z = _spots[i].Radius };
            hasChanged |= Vector3.DistanceSquared(place, _drawn[i]) > 1e-4f;
            _drawn[i] = place;
        }
        return hasChanged;
    }
}
