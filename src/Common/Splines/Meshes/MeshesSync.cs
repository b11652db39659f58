using CoreUtils.Core;

namespace QuarnGeometry.Core;

/// <summary>Gives each mesh of a list a model of its own below one object.</summary>
public sealed class MeshesSync(string name, string meshPostfix, SceneObject meshesRoot, Model meshProto)
{
    public void SyncMeshes(IProtoSpawner spawner, IReadOnlyList<Mesh> meshes)
    {
        var models = meshesRoot.FindAll<Model>(inactive: true);
        foreach (var surplus in models.Skip(meshes.Count))
            surplus.Object.Destroy();
        for (int i = 0; i < meshes.Count; i++)
        {
            var model = i < models.Count ? models[i] : spawner.Spawn(meshProto, meshesRoot);
            model.Object.Name = name + string.Format(meshPostfix, i);
            model.Mesh = meshes[i];
        }
    }
}
