using Quarn.Core;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Drops that fly off to all sides, and a streak along the stroke that has hit.</summary>
public sealed class SprayParticles : Component
{
    /// <summary>Their life, speed and size hold for each drop.</summary>
    [FromScene] private Particles _nonDirectional, _directional;
    [FromScene] private int _count = 7;
    [FromScene] public float minDirectionLength = 0.1f, maxDirectionLength = 1;

    /// <summary>Shares of the effect's own size.</summary>
    [FromScene] public RangeFloat scaleRange = new(0.75f, 1.5f);

    /// <summary>How long a streak is, for its height, after the slowest and the fastest stroke.</summary>
    [FromScene] public float minSizeX = 2, maxSizeX = 3;

    public void Play(Vector3 at, Vector3 direction, float scale)
    {
        scale = scaleRange.Clamp(scale);
        for (int i = 0; i < _count; i++)
        {
            var way = Vector3.Transform(Vector3.UnitY, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Dice.Float(0, MathF.Tau)));
            Emit(_nonDirectional, at, way, scale, 1, 0);
        }
        float length = direction.Length();
        if (length < minDirectionLength)
            return;
        float level = new RangeFloat(minDirectionLength, maxDirectionLength).UnLerp(length);
        Emit(_directional, at, Vector3.Zero, scale, new RangeFloat(minSizeX, maxSizeX).Lerp(level), MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI);
    }

    private static void Emit(Particles particles, Vector3 at, Vector3 way, float scale, float width, float turn) =>
        particles.Emit(at, way * Dice.Float(particles.Speed.X, particles.Speed.Y), Dice.Float(particles.Size.X, particles.Size.Y) * scale, Color.White,
            Dice.Float(particles.Life.X, particles.Life.Y), width, turn);
}
