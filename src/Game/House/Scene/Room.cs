namespace Zuraverov.Rooms;

/// <summary>A room between two partitions. What stands in it is drawn together, so that nothing shows through the wall of the room beside it.</summary>
[Needs(typeof(SortGroup))]
public sealed class Room : Component
{
    public const float Height = 8;

    private SortGroup _group;

    [FromScene] public float left, right;

    /// <summary>Where its things hang in the scene.</summary>
    [FromScene] public SceneObject things;

    public float Floor => Object.Position.Y;

    /// <summary>How far outside it a point lies; 0 inside.</summary>
    public Vector2 Beyond(Vector3 point) => new(
        MathF.Max(0, MathF.Max(left - point.X, point.X - right)), MathF.Max(0, MathF.Max(Floor - point.Y, point.Y - Floor - Height)));

    /// <summary>Higher ones are drawn later.</summary>
    internal void Draw(int order)
    {
        if (_group.Order != order)
            _group.Order = order;
    }

    protected override void OnCreated() => _group = Object.Get<SortGroup>()!;
}
