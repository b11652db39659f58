using Quarn.Game.LearnWrite;
using QuarnGeometry.Core;

namespace Tests;

/// <summary>Writes letters as a child does: with a finger along each stroke.</summary>
internal static class Pen
{
    /// <summary>All strokes, each in so many pieces.</summary>
    public static void Write(Play play, int pieces = 1)
    {
        foreach (var stroke in Scenes.FindAll<SplineSlider>())
        {
            play.Until(() => Sight.Free(stroke.Object.Name + "/Thumb") != null);
            for (float piece = 0; piece < pieces; piece++)
                Write(play, stroke, piece / pieces, (piece + 1) / pieces);
        }
    }

    /// <summary>Moves a finger along a part of a stroke, and lifts it.</summary>
    public static void Write(Play play, SplineSlider stroke, float from, float to)
    {
        Fingers.Down(0, Place(stroke, from));
        for (float amount = from; amount < to; amount += 0.03f)
        {
            Fingers.Move(0, Place(stroke, amount));
            play.Wait(1 / 60f);
        }
        Fingers.Move(0, Place(stroke, to));
        play.Wait(1 / 60f);
        Fingers.Up(0);
        play.Wait(0.05f);
    }

    /// <summary>On the screen.</summary>
    public static Vector2 Place(SplineSlider stroke, float amount)
    {
        var point = Camera.Main!.ToScreen(LineOf(stroke).GetPointInfo(amount).position);
        return new Vector2(point.X, point.Y);
    }

    public static QuarnSplineGeometry LineOf(SplineSlider stroke)
    {
        var line = new QuarnSplineGeometry();
        stroke.GetSpline().CopyToWorld(line);
        return line;
    }
}
