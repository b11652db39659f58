using Utils.Geometry;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Places on teeth to aim at.</summary>
public static class TargetsSelectHelper
{
    /// <summary>Somewhere on the nearest one.</summary>
    public static Vector3 SelectTarget(Drawable[] targets, Vector3 position) =>
        RandomPoint(targets.MinBy(target => Vector3.DistanceSquared(target.Bounds.Center, position))!);

    public static Vector3 SelectRandomTarget(Drawable[] targets) => RandomPoint(targets[Dice.Int(0, targets.Length)]);

    // Not at its edge, where half a splash would miss it.
    private static Vector3 RandomPoint(Drawable target) => BoundsHelper.RandomPoint(target.Bounds with { Size = target.Bounds.Size / 2 });
}
