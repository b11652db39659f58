using Quarn.Core.Asyncs;
using Utils.Motions;
using Zuraverov.Rooms;

namespace Zuraverov.Rewards;

/// <summary>Flies to where something new appears.</summary>
public sealed class RewardsCamera : Component
{
    [FromScene] private MotionListenerMoverX _mover;
    [FromScene] private MotionListenerScrollerY _scroller;
    [FromScene] private MotionListenerInteractions _interactions;
    [FromScene] private float _moveDuration = 1.8f;
    [FromScene] private float _baseMoveDistance = 10;
    [Inject] private HouseRooms _rooms;

    /// <param name="page">The floor, the lowest is 0; below that nothing moves.</param>
    public async Promise MoveToTarget(int page, Vector3 target)
    {
        if (page < 0)
            return;
        float seconds = CalcMoveDuration(target);
        var config = _mover.config;
        var sideways = _mover.MoveTo(Math.Clamp(ShowRoom(page, target.X), config.safeMin, config.safeMax), seconds);
        await _scroller.MoveToPage(page, seconds);
        await sideways;
    }

    public float CalcMoveDuration(Vector3 target)
    {
        var camera = Camera.Main!.Object.Position;
        float way = Vector2.Distance(new Vector2(camera.X, camera.Y), new Vector2(target.X, target.Y));
        return Math.Clamp(way * _moveDuration / _baseMoveDistance, _moveDuration / 3, _moveDuration);
    }

    public void AllowMotions(bool value) => _interactions.SetEnabled(value);

    // As near to the wanted place as all of the room is seen, or its middle where the window is too narrow.
    private float ShowRoom(int page, float x)
    {
        var room = _rooms.Find(new Vector3(x, (page - 1) * Room.Height, 0));
        float half = Room.Height / 2 * Camera.Main!.Aspect;
        return room.right - room.left >= 2 * half ? (room.left + room.right) / 2 : Math.Clamp(x, room.right - half, room.left + half);
    }
}
