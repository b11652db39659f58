namespace Utils.Tweens;

/// <summary>Only the first half of a jump: up to its highest point.</summary>
public class JumpUpTween(SceneObject transform, Vector3 finish, float height) : CustomTween
{
    private readonly Vector3 _start = transform.Position;

    protected override void Apply(float u)
    {
        float rise = 1 - (u - 1) * (u - 1);
        transform.Position = Vector3.Lerp(_start, (_start + finish) / 2, Math.Clamp(u, 0, 1)) + Vector3.UnitY * (height * rise);
    }
}
