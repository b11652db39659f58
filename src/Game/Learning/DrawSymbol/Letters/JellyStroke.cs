using System.Runtime.InteropServices;
using Quarn.Core;
using Quarn.Game.LearnWrite;
using QuarnGeometry;
using QuarnGeometry.Core;

namespace RodIroze.Games.DrawSymbol;

/// <summary>One stroke of a letter, and how much of it is written.</summary>
public sealed class JellyStroke : SplineMeshAmountBase
{
    private readonly QuarnSplineGeometry _geometry = new();
    private readonly List<Vector3> _line = [];
    [FromScene] private QuarnSpline _spline;
    private float _startAmount, _finishAmount;

    public override float StartAmount { get => _startAmount; set => Change(ref _startAmount, value); }

    public override float FinishAmount { get => _finishAmount; set => Change(ref _finishAmount, value); }

    /// <summary>Grows with each change.</summary>
    public int Version { get; private set; }

    public void DrawWhole(StrokeField field) => Draw(field, new RangeFloat(0, 1));

    public void DrawWritten(StrokeField field)
    {
        if (_finishAmount > _startAmount)
            Draw(field, new RangeFloat(_startAmount, _finishAmount));
    }

    private void Change(ref float amount, float value)
    {
        value = Math.Clamp(value, 0, 1);
        if (value == amount)
            return;
        amount = value;
        Version++;
    }

    private void Draw(StrokeField field, RangeFloat range)
    {
        if (_geometry.points.Count == 0)
            _spline.CopyTo(_geometry);
        _geometry.GetDrawVertices(_line, range, _geometry.detail);
        field.Add(CollectionsMarshal.AsSpan(_line));
    }
}
