using Utils.Movers.Core;
using Utils.Movers.Core.LerpMove;

namespace Utils.Tweens;

/// <summary>In an arc to a place.</summary>
public class JumpTween(ILerpClient<Vector3> client, Vector3 finish, float height) : CustomTween
{
    private readonly Vector3 _start = client.lerpPosition;

    public JumpTween(SceneObject transform, Vector3 finish, float height) : this(new LerpClientTransform(transform), finish, height) { }

    public JumpTween(Body rigidbody, Vector3 finish, float height) : this(new LerpClientRigidbody(rigidbody), finish, height) { }

    protected override void Apply(float u)
    {
        float rise = 1 - (2 * u - 1) * (2 * u - 1);
        client.lerpPosition = Vector3.Lerp(_start, finish, Math.Clamp(u, 0, 1)) + Vector3.UnitY * (height * rise);
    }
}
