using Quarn.Core.Asyncs;

namespace RodIroze.Games.StarsFigures;

/// <summary>Moves its object along a curve.</summary>
public sealed class PathMove : Component
{
    /// <summary>Turns round to where it goes. It is drawn looking to the right.</summary>
    [FromScene] private bool _lookAtDirection;
    [FromScene] private bool _unscaledTime;
    private SplinePath _starPath;
    private float _u;

    public float TotalLength => _starPath.TotalLength;

    /// <summary>Begins at the first point of the curve.</summary>
    public void SetPath(SplinePath path)
    {
        _starPath = path;
        SetPosition(0);
    }

    public void SetPosition(float u)
    {
        _u = u;
        var point = _starPath.GetPosition(u);
        Object.Position = point.position;
        if (_lookAtDirection)
            Object.LocalScale = new Vector3(point.tangent.X < 0 ? -1 : 1, 1, 1);
    }

    /// <summary>How far it has come, from 0 to 1.</summary>
    public float GetPosition() => _u;

    public Promise MoveTo(float u, float duration)
    {
        var move = Tween.Float(GetPosition, SetPosition, u, duration);
        return (_unscaledTime ? move.Unscaled() : move).ToPromise();
    }
}
