using Utils.Motions.Core.DragDrop.Snapping;

namespace MiniGames.Games.Gingerbread;

/// <summary>A place for one sweet. It shows itself only while a sweet is held over it.</summary>
public sealed class GridCell : Component
{
    private readonly List<Color> originColors = [];

    [FromScene] public Picture[] meshes = [];
    [FromScene] private DragSnappingBase _snapping;
    [FromScene] private float _blendSeconds = 0.25f;

    public void SetMeshBlend(Vector3 position, float minDistance, float maxDistance, bool enable)
    {
        var way = Vector3.Abs(Object.Position - position);
        float distance = MathF.Max(way.X, MathF.Max(way.Y, way.Z));
        float share = enable ? Math.Clamp(1 - (distance - minDistance) / (maxDistance - minDistance), 0, 1) : 0;
        for (int i = 0; i < meshes.Length; i++)
        {
            Tween.Kill(meshes[i]);
            Tween.Fade(meshes[i], share * originColors[i].A, _blendSeconds).Play();
        }
    }

    protected override void OnCreated()
    {
        foreach (var mesh in meshes)
        {
            originColors.Add(mesh.Color);
            mesh.Color = mesh.Color.With(0);
        }
    }
}
