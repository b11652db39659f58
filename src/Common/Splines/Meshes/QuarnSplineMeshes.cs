using CoreUtils.Core;
using QuarnGeometry.Core;

namespace QuarnGeometry.SplineMesh;

/// <summary>Shows what a builder makes of all splines below one object, each mesh as a model of its own.</summary>
public sealed class QuarnSplineMeshes : Component
{
    [FromScene] public SceneObject splinesRoot;
    [FromScene] public SceneObject meshesRoot;
    [FromScene] public Model meshProto;
    [FromScene] public QuarnMeshBuilderBase builder;
    [FromScene] public string meshPostfix = "Mesh{0:00}";

    public void Build(IProtoSpawner spawner)
    {
        var meshes = new List<Mesh>();
        builder.Build(new BezierCurvesFilter(splinesRoot.FindAll<QuarnSpline>()).curves, meshesRoot, meshes);
        new MeshesSync(Object.Name, meshPostfix, meshesRoot, meshProto).SyncMeshes(spawner, meshes);
    }

    protected override void OnCreated() => Build(new RuntimeSpawner());
}
