namespace Zuraverov.Config;

public static class RewardPicture
{
    /// <summary>Shows a sprite with its middle at the object's place, as large as fits into a square.</summary>
    public static void ShowIn(this Picture picture, Sprite? sprite, float square)
    {
        picture.Sprite = sprite;
        if (sprite == null)
            return;
        picture.Size = sprite.Size * (square / MathF.Max(sprite.Size.X, sprite.Size.Y));
        picture.Object.LocalPosition = new Vector3((sprite.Pivot - new Vector2(0.5f)) * picture.Size, 0) * picture.Object.LocalScale;
    }
}
