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
        if (_geometry.points.Count == 0)
            _spline.CopyTo(_geometry);
        _geometry.GetDrawVertices(_line, range, _geometry.detail);
        field.Add(CollectionsMarshal.AsSpan(_line));
    }
}
