/*
 * Builds the tween that shakes an object around its position, once or repeatedly.
 */
namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>How a bacterium trembles.</summary>
public sealed class ShakeConfig
{
    private const float Wildness = 45;

    [FromScene] public float shakeDuration = 1;
    [FromScene] public float strength = 0.12f;

    /// <summary>Swings a second.</summary>
    [FromScene] public int vibrato = 10;

    [FromScene] public Ease ease = Ease.Linear;

    public Tween ShakeTween(SceneObject it, bool loop)
    {
        // The zero keeps the depth out of the shake. Without fade the swings don't die down
        // towards the end.
        var tween = Tween.Shake(it, Pose.Position, new Vector3(strength, strength, 0), shakeDuration, vibrato, Wildness, fade: false).By(ease);
        return loop ? tween.Repeat() : tween;
    }
}
