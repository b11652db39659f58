namespace QuarnFx.PlanarShadows;

/// <summary>A lamp that throws shadows away from itself.</summary>
public sealed class PlanarLightingSpot : Component
{
    // From a lamp that hangs low they would be endless.
    private const float LongestLean = 1.5f;

    [FromScene] public Material shadowMaterial;
    [FromScene] public Color color = new(0.22f, 0.16f, 0.42f, 0.2f);

    public PlanarLightingPlane plane { get; set; }

    public Vector3 spotPosition => Object.Position;

    public float height => spotPosition.Y;

    public float LeanOf(Vector3 caster) =>
        Math.Clamp((caster.X - spotPosition.X) / MathF.Max(0.1f, height - caster.Y), -LongestLean, LongestLean);
}
