namespace Engine;

/// <summary>Where its sprite is opaque, masked drawables of the same sort group are seen or hidden.</summary>
public class Mask : Component, IShowsSprite
{
    public Sprite? Sprite { get; set; }

    float IShowsSprite.ShownScale => Pictures.ShownScale(Object, 1);

    internal void Draw(Painter painter)
    {
        if (Sprite == null || painter.SlotOf(Sprite, Object.ToWorld, 1) is not { } slot)
            return;
        foreach (ref readonly var part in slot.PartsAt(Object.ToWorld))
            painter.Add(slot.Name, null, Object.ToWorld, part.Place, part.Uv, uint.MaxValue);
    }
}
