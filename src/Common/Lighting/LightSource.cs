using Utils.Geometry;

namespace Utils.Lighting;

/// <summary>A lamp. It shines on what the camera beside it would see.</summary>
public sealed class LightSource : Component
{
    [FromScene] public int lightLayer;
    [FromScene] public float intensity = 1;
    [FromScene] public Color color = Color.White;
    [FromScene] private Camera _camera;

    public Frustum frustum { get; } = new();

    public Vector3 position { get; private set; }

    /// <summary>What it reaches in this frame.</summary>
    public List<LightTarget> targets { get; } = [];

    /// <summary>For the target that sorts its lights.</summary>
    internal float weight;

    public void Invalidate()
    {
        position = Object.Position;
        frustum.Invalidate(_camera);
        targets.Clear();
    }

    // It tells how far the light goes, and shows nothing.
    protected override void OnCreated() => _camera.Enabled = false;
}
