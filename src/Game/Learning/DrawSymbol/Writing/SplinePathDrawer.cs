using Quarn.Core;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace Quarn.Game.LearnWrite;

/// <summary>Dots along the part of a stroke that is still to be drawn, and a mark at its end.</summary>
public sealed class SplinePathDrawer : Component
{
    private const float eps = 0.001f;

    private readonly List<(SplinePathPoint Point, float Amount)> _points = [];
    [FromScene] private QuarnSpline _spline;
    [FromScene] private SplinePathPointFactory _pointSimpleFactory;
    [FromScene] private SplinePathPointFactory _pointFinishFactory;
    /// <summary>The share of the stroke that has dots.</summary>
    [FromScene] private RangeFloat _limits = new(0, 1);
    /// <summary>About so many units lie between two dots.</summary>
    [FromScene] private float _offset = 0.7f;
    /// <summary>Units a second.</summary>
    [FromScene] private float _showVelocity = 20;
    private PolyLength<QuarnSplinePointInfo> _splineLength;
    private QuarnSplineGeometry _splineGeometry;
    private float _startAmount, _finishAmount = 1;

    public void Initialize()
    {
        _splineGeometry = new QuarnSplineGeometry();
        _spline.CopyToWorld(_splineGeometry);
        _splineLength = _splineGeometry.Measure();
    }

    public void GeneratePath()
    {
        DestroyPoints();
        float length = _splineLength.length;
        int count = (int)MathF.Round(length * _limits.length / _offset);
        for (int i = 0; i < count; i++)
            CreatePoint(_pointSimpleFactory, length * _limits.Lerp((float)i / count));
        CreatePoint(_pointFinishFactory, length * _limits.max - eps);
    }

    /// <summary>The dots pop up from the start to the end.</summary>
    public void ShowAnimation()
    {
        _finishAmount = 0;
        Tween.Float(() => _finishAmount, UpdateFinishAmount, 1, _splineLength.length / _showVelocity);
    }

    public void UpdateFinishAmount(float value)
    {
        _finishAmount = value;
        UpdateAmounts();
    }

    /// <summary>The dots before it go.</summary>
    public void SetStartAmount(float amount)
    {
        _startAmount = amount;
        UpdateAmounts();
    }

    public void DestroyPoints()
    {
        foreach (var (point, _) in _points)
            point.Object.Destroy();
        _points.Clear();
    }

    private void UpdateAmounts()
    {
        foreach (var (point, amount) in _points)
            point.SetVisible(_startAmount + eps < 1 && amount > _startAmount - eps && amount < _finishAmount + eps);
    }

    private void CreatePoint(SplinePathPointFactory factory, float length)
    {
        var place = _splineLength.GetPoint(length).position;
        if (_splineGeometry.Projection(place, out var nearest))
            _points.Add((factory.Instantiate(new SplinePathPointArgs(place)), _splineGeometry.GetLocationU(new SplineLocation(nearest.index, nearest.u))));
    }
}
