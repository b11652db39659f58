using Quarn.Core.Asyncs;

namespace RodIroze.Games.Hide;

/// <summary>Flies along a curve.</summary>
public sealed class FireflyPathMove : Component
{
    /// <summary>Turns round to where it goes. It is drawn looking to the right.</summary>
    [FromScene] private bool _lookAtDirection;
    private SplinePath _starPath;
    private float _u;

    public float TotalLength => _starPath.TotalLength;

    /// <summary>It stays where it is until it moves.</summary>
    public void SetPath(SplinePath path) => _starPath = path;

    public void SetPosition(float u)
    {
        _u = u;
        var point = _starPath.GetPosition(u);
        Object.Position = point.position;
        if (_lookAtDirection)
            Object.LocalScale = new Vector3(point.tangent.X < 0 ? -1 : 1, 1, 1);
    }

    public float GetPosition() => _u;

    public Promise MoveTo(float u, float duration) => Tween.Float(GetPosition, SetPosition, u, duration).ToPromise();
}
