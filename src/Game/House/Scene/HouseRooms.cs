namespace Zuraverov.Rooms;

/// <summary>Knows which room is where, and draws those beside the camera before the one that it looks into.</summary>
public sealed class HouseRooms : Component
{
    private Vector3 _seenFrom = new(float.NaN);

    [FromScene] public Room[] rooms = [];

    /// <summary>What fingers hold hangs here, before all rooms.</summary>
    [FromScene] public SceneObject hand;

    /// <summary>The one around a point, else the nearest.</summary>
    public Room Find(Vector3 point) => rooms.MinBy(room => room.Beyond(point).LengthSquared())!;

    protected override void OnFrame()
    {
        if (Camera.Main is not { } camera || camera.Object.Position == _seenFrom)
            return;
        _seenFrom = camera.Object.Position;
        foreach (var room in rooms)
            room.Draw(-Distance(room, _seenFrom));
    }

    // In rooms, and in storeys before that.
    private int Distance(Room room, Vector3 eye)
    {
        int storeys = (int)MathF.Ceiling(room.Beyond(eye).Y / Room.Height), between = 0;
        foreach (var other in rooms)
            if (other.Floor == room.Floor && other.Beyond(eye).X < room.Beyond(eye).X)
                between++;
        return storeys * 10 + between;
    }
}
