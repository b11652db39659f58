namespace MiniGames.Games.Ship;

/// <summary>A finger that goes round the ship turns the helm.</summary>
public sealed class ShipInputTouchRotate : ShipInputTouchBase
{
    private Vector2 _downDirection;

    protected override bool Accepts(Pointer pointer) => IsOnHelm(pointer);

    protected override void InvokeStart(Pointer pointer) => _downDirection = Direction(pointer);

    protected override void InvokeMove(Pointer pointer)
    {
        var direction = Direction(pointer);
        inputBroker.RotateHelm(Clockwise(_downDirection, direction));
        _downDirection = direction;
    }

    private static float Clockwise(Vector2 from, Vector2 to) =>
        MathF.Atan2(from.Y * to.X - from.X * to.Y, Vector2.Dot(from, to)) * 180 / MathF.PI;
}
