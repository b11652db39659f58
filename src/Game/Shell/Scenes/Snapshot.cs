namespace MetaGame;

/// <summary>Shows what the scene's camera saw when it was taken, over the whole view of another camera.</summary>
public sealed class Snapshot : Component
{
    [FromScene] private Picture _picture;
    [FromScene] private Camera _viewer;

    public void Take()
    {
        var camera = Camera.Main;
        if (camera == null)
            return;
        var texture = new Texture(Screen.Width, Screen.Height, PixelKind.Target);
        camera.Target = texture;
        camera.Draw();
        camera.Target = null;
        _picture.Sprite = new Sprite(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f), Screen.Height / (2 * _viewer.HalfHeight));
    }

    /// <summary>Lets go of the picture, which is as large as the screen.</summary>
    public void Forget() => _picture.Sprite = null;
}
