using Utils.Meshes.Stroke;

namespace Utils.Fx;

/// <summary>Shows the edges of a model's triangles as bright lines.</summary>
public sealed class StrokeFx : Component
{
    [FromScene] public Model origin;
    [FromScene] public Model target;
    [FromScene] public StrokeConfig config = new() { lengthWeight = 0.01f, color0 = Color.Parse("yellow"), color1 = Color.Parse("yellow") };

    protected override void OnCreated() => InvalidateMesh();

    public void InvalidateMesh()
    {
        var builder = new StrokeBuilderTrapezium(origin.Mesh) { config = config };
        builder.Build();
        builder.Bind(target.OwnMesh);
    }
}
