namespace Engine;

/// <summary>What the window tells about the mouse or a finger. Positions are pixels from the lower left.</summary>
internal readonly record struct Touch(TouchKind Kind, long Finger, Vector2 Position)
{
    public const long Mouse = -1;
}
