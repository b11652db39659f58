/*
 * Draws the moving squares with the program's own painter in two ways, so that the cost of scene
 * objects can be told from that of bare quads. Both open the same hidden window and camera and
 * loop until the FrameTimes has enough. RunBare moves the squares in the shared arrays, while
 * RunObjects takes only the start from them and lets each object keep its own place and speed.
 */
namespace Bench;

internal static class OurPainter
{
    /// <summary>Quads given to the painter one by one.</summary>
    public static void RunBare(MovingSprites sprites, FrameTimes times)
    {
        var camera = Open();
        uint picture = Picture().Texture.Name;
        var painter = new Painter();
        var place = Matrix4x4.Identity;
        Rect body = new(0, 0, MovingSprites.Side, MovingSprites.Side), whole = new(0, 0, 1, 1);
        while (times.WantsMore)
        {
            times.Begin();
            Gpu.Bind(null);
            painter.Begin(camera);
            for (int i = 0; i < sprites.Places.Length; i++)
            {
                sprites.Places[i] = MovingSprites.Move(sprites.Places[i], ref sprites.Speeds[i]);
                // The fourth row of the matrix holds the shift. The rest stays identity, so one
                // matrix serves all quads.
                place.W = new Vector4(sprites.Places[i], 0, 1);
                painter.Add(picture, null, place, body, whole, uint.MaxValue);
            }
            // Finished within the measured time, while the swap stays outside.
            painter.Finish(null);
            times.End();
            Window.Swap(Loop.FrameRate);
        }
    }

    /// <summary>A scene object with a picture and a component that moves it, for each.</summary>
    public static void RunObjects(MovingSprites sprites, FrameTimes times)
    {
        Open();
        var picture = Picture();
        for (int i = 0; i < sprites.Places.Length; i++)
        {
            var it = new SceneObject($"{i}") { LocalPosition = new Vector3(sprites.Places[i], 0) };
            it.Add<Picture>().Sprite = picture;
            it.Add<Mover>().Speed = sprites.Speeds[i];
        }
        while (times.WantsMore)
        {
            times.Begin();
            // Components get their frame before the drawing, so the picture shows the places of
            // this frame.
            Callbacks.Frames();
            Drawing.Frame();
            times.End();
            Window.Swap(Loop.FrameRate);
        }
    }

    private static Sprite Picture()
    {
        var texture = new Texture(MovingSprites.Side, MovingSprites.Side);
        MovingSprites.Picture().CopyTo(texture.Pixels);
        // At one pixel per unit a square is 32 units wide, as large as the body in RunBare.
        return new Sprite(texture, new Rect(0, 0, MovingSprites.Side, MovingSprites.Side), Vector2.Zero, pixelsPerUnit: 1);
    }

    private static Camera Open()
    {
        Window.Open(visible: false, width: MovingSprites.Width, height: MovingSprites.Height);
        Loop.Reset();
        // Centred at 640, 360 with a half height of 360, the camera sees 0 to 720 upwards, so a
        // unit is a pixel.
        var camera = new SceneObject("Camera") { LocalPosition = new Vector3(MovingSprites.Width / 2, MovingSprites.Height / 2, -10) }.Add<Camera>();
        (camera.HalfHeight, camera.Background) = (MovingSprites.Height / 2, Color.White);
        return camera;
    }

    private sealed class Mover : Component
    {
        /// <summary>
        /// A field, since Move turns it by reference and a property cannot be passed so.
        /// </summary>
        public Vector2 Speed;

        protected override void OnFrame()
        {
            var place = Object.LocalPosition;
            Object.LocalPosition = new Vector3(MovingSprites.Move(new Vector2(place.X, place.Y), ref Speed), 0);
        }
    }
}
