/*
 * Draws the moving squares with raylib, in a window of its own that is closed once the FrameTimes
 * has enough frames.
 */
using Raylib_cs;

namespace Bench;

internal static class RaylibPainter
{
    public static unsafe void Run(MovingSprites sprites, FrameTimes times)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.InitWindow(MovingSprites.Width, MovingSprites.Height, "Bench");
        Texture2D picture;
        fixed (byte* pixels = MovingSprites.Picture())
            picture = Raylib.LoadTextureFromImage(new Image { Data = pixels, Width = MovingSprites.Side, Height = MovingSprites.Side, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 });
        // One batch for all: sending several a frame ends it with a crash when the drawing context draws nothing.
        var batch = Rlgl.LoadRenderBatch(1, sprites.Places.Length);
        // Raylib keeps this pointer, so the batch must stay where it is for the whole loop. As a
        // local of this method it does.
        Rlgl.SetRenderBatchActive(&batch);
        while (times.WantsMore)
        {
            Raylib.BeginDrawing();
            times.Begin();
            Raylib.ClearBackground(Raylib_cs.Color.White);
            for (int i = 0; i < sprites.Places.Length; i++)
            {
                sprites.Places[i] = MovingSprites.Move(sprites.Places[i], ref sprites.Speeds[i]);
                Raylib.DrawTextureV(picture, sprites.Places[i], Raylib_cs.Color.White);
            }
            // Sends the gathered squares while the clock still runs. Otherwise EndDrawing would do
            // it, after the time was taken.
            Rlgl.DrawRenderBatchActive();
            times.End();
            Raylib.EndDrawing();
        }
        Raylib.CloseWindow();
    }
}
