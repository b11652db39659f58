namespace MiniGames.Games.Ship;

/// <summary>Shakes something, most often the camera, also while the game stands still for a lost heart.</summary>
public sealed class Shaker : Component
{
    [FromScene] private SceneObject shake;
    [FromScene] private float duration = 1;
    [FromScene] private float strength = 0.1f;
    [FromScene] private int vibrato = 20;

    public void Shake() => Tween.Shake(shake, Pose.Position, new Vector3(strength, strength, 0), duration, vibrato).Unscaled();
}
