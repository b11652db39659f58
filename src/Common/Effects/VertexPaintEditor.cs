using QuarnFx.MeshFx;

namespace QuarnFx.VertexPaint;

/// <summary>Colours the points of a mesh that lie near a ray.</summary>
public class VertexPaintEditor(SceneObject transform, QuarnMeshChannelPosition positions, QuarnMeshChannelColor colors)
{
    public void Draw(Ray ray, QuarnBrush brush)
    {
        for (int i = 0; i < positions.values.Count; i++)
        {
            var place = Vector3.Transform(positions.values[i], transform.ToWorld);
            colors.values[i] = brush.Blend(colors.values[i], Vector3.Cross(ray.Direction, place - ray.Origin).Length());
        }
    }

    public void Clear(Color value)
    {
        for (int i = 0; i < colors.values.Count; i++)
            colors.values[i] = value;
    }
}
