namespace Tests;

/// <summary>A picture of 200 x 200 pixels that shows two units around the world's middle, to look at single pixels.</summary>
internal sealed class View
{
    private const int Side = 200;
    private readonly Texture _picture = new(Side, Side, PixelKind.Target);

    public View()
    {
        World.Reset();
        global::Engine.Drawing.Reset();
        Window.Open(visible: false);
        Camera = new SceneObject("Camera") { Tag = "MainCamera", Position = new Vector3(0, 0, -10) }.Add<Camera>();
        (Camera.HalfHeight, Camera.Target, Camera.Background) = (1, _picture, Color.White);
    }

    public Camera Camera { get; }

    /// <summary>A square of one colour.</summary>
    public static Picture Square(string color, float side = 1, SceneObject? parent = null)
    {
        var texture = new Texture(1, 1);
        texture.Pixels.Fill(255);
        var picture = new SceneObject(color, parent).Add<Picture>();
        (picture.Sprite, picture.Size, picture.Color) = (new Sprite(texture, new Rect(0, 0, 1, 1), new Vector2(0.5f)), new Vector2(side), Color.Parse(color));
        return picture;
    }

    /// <summary>Draws the world as it is now.</summary>
    public View Draw()
    {
        global::Engine.Drawing.Frame();
        return this;
    }

    /// <summary>The colour at a place in the world, as #RRGGBB.</summary>
    public string At(float x, float y)
    {
        var color = _picture.At((x + 1) / 2, (y + 1) / 2);
        return $"#{(int)MathF.Round(color.R * 255):X2}{(int)MathF.Round(color.G * 255):X2}{(int)MathF.Round(color.B * 255):X2}";
    }
}
