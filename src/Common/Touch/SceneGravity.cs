namespace Utils.Motions;

/// <summary>How fast things fall in this scene.</summary>
public class SceneGravity : Component
{
    private Vector3 _before;

    /// <summary>Units a second and second. A room 8 units high feels right at 25.</summary>
    [FromScene] public float gravity = 25;

    protected override void OnEnabled() => (_before, Physics.Gravity) = (Physics.Gravity, new Vector3(0, -gravity, 0));

    protected override void OnDisabled() => Physics.Gravity = _before;
}
