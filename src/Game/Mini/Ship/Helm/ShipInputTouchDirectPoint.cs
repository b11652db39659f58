namespace MiniGames.Games.Ship;

/// <summary>A finger on the river, away from the helm: the ship heads there.</summary>
public sealed class ShipInputTouchDirectPoint : ShipInputTouchBase
{
    protected override bool Accepts(Pointer pointer) => !IsOnHelm(pointer);

    protected override void InvokeStart(Pointer pointer) => InvokeMove(pointer);

    protected override void InvokeMove(Pointer pointer)
    {
        // Above the horizon there is no water.
        if (!mainCamera.ScreenRay(pointer.Position).Hits(new Plane(Vector3.UnitY, 0), out float distance))
            return;
        var way = mainCamera.ScreenRay(pointer.Position).At(distance) - shipPosition.Position;
        inputBroker.PointedRotation = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI;
    }

    protected override void InvokeFinish() => inputBroker.PointedRotation = null;
}
