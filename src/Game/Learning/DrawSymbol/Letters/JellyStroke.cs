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
    private float _startAmount, _finishAmount, _drawnAmount;

    public override float StartAmount
    {
        get => _startAmount;
        set
        {
            if (value == _startAmount)
                return;
            _startAmount = value;
            _drawnAmount = float.PositiveInfinity;
        }
    }

    public override float FinishAmount { get => _finishAmount; set => _finishAmount = Math.Clamp(value, 0, 1); }

    /// <summary>More is drawn than is written now.</summary>
    public bool HasShrunk => _finishAmount < _drawnAmount;

    /// <summary>Nothing is drawn any more.</summary>
    public void Forget() => _drawnAmount = _startAmount;

    /// <summary>How far it goes from the middle of the letter, sideways and upright.</summary>
    public Vector2 Reach()
    {
        Trace(new RangeFloat(0, 1));
        return _line.Aggregate(Vector2.Zero, (most, place) => Vector2.Max(most, new Vector2(MathF.Abs(place.X), MathF.Abs(place.Y))));
    }

    public void DrawWhole(StrokeField field) => Draw(field, new RangeFloat(0, 1));

    /// <summary>Adds what has been written since the last time. Tells whether there was any.</summary>
    public bool DrawNews(StrokeField field)
    {
        if (_finishAmount <= _drawnAmount)
            return false;
        Draw(field, new RangeFloat(_drawnAmount, _finishAmount));
        _drawnAmount = _finishAmount;
        return true;
    }

    private void Draw(StrokeField field, RangeFloat range)
    {
        Trace(range);
        field.Add(CollectionsMarshal.AsSpan(_line));
    }

    private void Trace(RangeFloat range)
    {
        if (_geometry.points.Count == 0)
            _spline.CopyTo(_geometry);
        _geometry.GetDrawVertices(_line, range, _geometry.detail);
    }
}
