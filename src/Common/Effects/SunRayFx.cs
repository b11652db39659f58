using Utils.Meshes.Rays;

namespace Utils.Fx;

/// <summary>A ray of sunlight from its own place to a spot, which takes the size of the ray's foot.</summary>
public sealed class SunRayFx : Component
{
    [FromScene] public Model ray;
    [FromScene] public SceneObject spot;
    [FromScene] public RayConfig config = new();

    protected override void OnCreated() => InvalidateMesh();

    public void InvalidateMesh()
    {
        new RayBuilder { bottom = spot.Position - ray.Object.Position, config = config }.Create(ray.OwnMesh);
        spot.LocalScale = new Vector3(2 * config.bottomR);
    }
}
