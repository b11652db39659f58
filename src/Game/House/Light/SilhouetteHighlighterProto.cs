using Utils.Meshes.Silhouette;

namespace Zuraverov.Proto;

/// <summary>A halo round a model, for whoever looks at it: it goes along with the camera.</summary>
public sealed class SilhouetteHighlighterProto : Component
{
    private SilhouetteEdges _edges;
    private Vector3? _seenFrom;

    /// <summary>Shows the halo.</summary>
    [FromScene] public Model targetMesh;
    [FromScene] public Model sourceMesh;

    /// <summary>In the model's own units.</summary>
    [FromScene] private float _width = 0.01f;

    protected override void OnCreated() =>
        _edges = new SilhouetteEdges(sourceMesh.Mesh, new SilhouetteConfig { calcNormals = true, outEdges = true, normalsDistance = _width });

    protected override void OnFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var place = Vector3.Transform(camera.Object.Position, Object.ToLocal);
        if (place == _seenFrom)
            return;
        _seenFrom = place;
        _edges.UpdatePoint(place);
        _edges.Bind(targetMesh.OwnMesh);
    }
}
