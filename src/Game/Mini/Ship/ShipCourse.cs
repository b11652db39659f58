using QuarnGeometry;
using QuarnGeometry.Core;

namespace MiniGames.Games.Ship;

/// <summary>A river: its spline is where the wind blows, and its banks follow it. Islands are loops with water outside, and a side that needs bays has a spline of its own.</summary>
public sealed class ShipCourse : Component
{
    [FromScene] public QuarnSpline Wind { get; private set; }

    [FromScene] public SceneObject Finish { get; private set; }

    /// <summary>From the middle to the banks. The points of the wind say where the river is narrower or wider.</summary>
    [FromScene] public float HalfWidth { get; private set; } = 6;

    public List<QuarnSpline> Banks { get; private set; } = [];

    public List<ShipObstacle> Obstacles { get; private set; } = [];

    protected override void OnCreated()
    {
        Obstacles = Object.FindAll<ShipObstacle>();
        Banks = Object.FindAll<QuarnSpline>().FindAll(spline => spline.useWidthLeft || spline.useWidthRight);
        var shores = Banks.FindAll(bank => !bank.loop);
        if (!shores.Exists(shore => shore.useWidthLeft))
            Banks.Add(BesideWind(isRight: true));
        if (!shores.Exists(shore => shore.useWidthRight))
            Banks.Add(BesideWind(isRight: false));
    }

    private QuarnSpline BesideWind(bool isRight)
    {
        var wind = new QuarnSplineGeometry();
        Wind.CopyTo(wind);
        var bank = new SceneObject("Bank", Wind.Object).Add<QuarnSpline>();
        (bank.useWidthLeft, bank.useWidthRight) = (isRight, !isRight);
        bank.points = [.. Wind.points.Select((point, i) =>
            new QuarnSplinePoint(point.position + wind.GetNormal(i, Vector3.UnitZ) * HalfWidth * (isRight ? point.widthRight : -point.widthLeft)))];
        return bank;
    }
}
