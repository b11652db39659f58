using Utils.Meshes.Stroke;

namespace Zuraverov.Proto;

/// <summary>A glowing edge that goes to one thing or another, with sparks from all over it.</summary>
public sealed class HighlighterProto : Component
{
    private SceneObject? _originParent;
    private bool _play;

    [FromScene] public Model? strokeMesh;
    [FromScene] public Particles[] strokeParticles = [];

    /// <summary>At the thing, and outside.</summary>
    [FromScene] public Color strokeColor0 = Color.White, strokeColor1 = Color.White.With(0);

    /// <summary>How wide the edge is, in the thing's own units.</summary>
    [FromScene] public float size = 0.01f;

    /// <summary>No thing: back to where it was at first.</summary>
    public void Bind(SceneObject? source, Mesh? mesh)
    {
        Object.MoveTo(source != null ? source : _originParent);
        if (source != null)
            (Object.LocalPosition, Object.LocalRotation, Object.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (strokeMesh != null)
            strokeMesh.Mesh = mesh == null ? new Mesh() : Stroke(mesh);
        foreach (var particles in strokeParticles)
            particles.Form = mesh;
    }

    public void StartHighlight()
    {
        if (_play)
            return;
        Switch(true);
        foreach (var particles in strokeParticles)
            particles.Play();
    }

    public void StopHighlight()
    {
        if (!_play)
            return;
        Switch(false);
        foreach (var particles in strokeParticles)
            particles.Stop();
    }

    protected override void OnCreated() => _originParent = Object.Parent;

    private Mesh Stroke(Mesh mesh)
    {
        var builder = new StrokeBuilderTrapezium(mesh) { config = new StrokeConfig { lengthWeight = size, normalsWeight = size, onlyRim = true, color0 = strokeColor0, color1 = strokeColor1 } };
        builder.Build();
        var stroke = new Mesh();
        builder.Bind(stroke);
        return stroke;
    }

    private void Switch(bool value)
    {
        _play = value;
        if (strokeMesh != null)
            strokeMesh.Object.Active = value;
    }
}
