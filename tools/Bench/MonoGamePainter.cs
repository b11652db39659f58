/*
 * Draws the moving squares with MonoGame's SpriteBatch, as one of the painters compared. Run
 * blocks until the FrameTimes has enough frames, then Draw ends the game.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

internal sealed class MonoGamePainter : Microsoft.Xna.Framework.Game
{
    private readonly MovingSprites _sprites;
    private readonly FrameTimes _times;
    private SpriteBatch _batch = null!;
    private Texture2D _picture = null!;

    /// <summary>
    /// Without a fixed time step and without waiting for the screen, frames follow each other as
    /// fast as they can.
    /// </summary>
    private MonoGamePainter(MovingSprites sprites, FrameTimes times)
    {
        (_sprites, _times, IsFixedTimeStep) = (sprites, times, false);
        // It registers itself with the game, so no reference is kept.
        _ = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = MovingSprites.Width,
            PreferredBackBufferHeight = MovingSprites.Height,
            SynchronizeWithVerticalRetrace = false,
        };
    }

    public static void Run(MovingSprites sprites, FrameTimes times)
    {
        using var game = new MonoGamePainter(sprites, times);
        game.Run();
    }

    protected override void LoadContent()
    {
        _batch = new SpriteBatch(GraphicsDevice);
        _picture = new Texture2D(GraphicsDevice, MovingSprites.Side, MovingSprites.Side);
        _picture.SetData(MovingSprites.Picture());
    }

    protected override void Draw(GameTime gameTime)
    {
        _times.Begin();
        GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.White);
        _batch.Begin();
        for (int i = 0; i < _sprites.Places.Length; i++)
        {
            // Moved here and not in Update, so that moving counts in the time as with the other
            // painters.
            _sprites.Places[i] = MovingSprites.Move(_sprites.Places[i], ref _sprites.Speeds[i]);
            _batch.Draw(_picture, new Microsoft.Xna.Framework.Vector2(_sprites.Places[i].X, _sprites.Places[i].Y), Microsoft.Xna.Framework.Color.White);
        }
        // The batch only gathers sprites until End sends them, so End must come before the clock
        // stops.
        _batch.End();
        _times.End();
        if (!_times.WantsMore)
            Exit();
    }
}
