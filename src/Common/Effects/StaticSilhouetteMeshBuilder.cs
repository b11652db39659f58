using QuarnGeometry;
using Utils.Meshes.Silhouette;

namespace Utils.Fx;

/// <summary>Draws the outline of a model once, as it is seen along the model's z.</summary>
public sealed class StaticSilhouetteMeshBuilder : Component, IMeshBuilder
{
    /// <summary>Only what lies in it gets one; none: all.</summary>
    [FromScene] public Bounds? bounds;
    [FromScene] public Model sourceMesh;
    [FromScene] public Model target;
    [FromScene] public bool outEdges;
    [FromScene] public bool calcNormals = true;
    [FromScene] public float normalsDistance = 0.002f;
    [FromScene] public float epsilon = 0.00001f;

    public void BuildMesh(Mesh mesh)
    {
        var edges = new SilhouetteEdges(sourceMesh.Mesh, new SilhouetteConfig
        {
            outEdges = outEdges,
            calcNormals = calcNormals,
            normalsDistance = normalsDistance,
            epsilon = epsilon,
            filter = bounds is { } box ? (from, to) => box.Contains(from) && box.Contains(to) : null,
        });
        edges.UpdateDirection(Vector3.UnitZ);
        edges.Bind(mesh);
    }

    protected override void OnCreated() => BuildMesh(target.OwnMesh);
}
