using QuarnGeometry.Core;

namespace QuarnGeometry;

/// <summary>Colours a mesh along splines, as a path through a meadow.</summary>
public class QuarnSplineVertexPaint : Component
{
    [FromScene] public SceneObject splinesRoot;
    [FromScene] public Model meshFilter;

    /// <summary>Half the width of the path.</summary>
    [FromScene] public float distance = 0.5f;
    [FromScene] public Color maxColor;
    [FromScene] public Color minColor;

    public EngineObject[] Paint()
    {
        var curves = new List<BezierCurve>();
        foreach (var spline in splinesRoot.FindAll<QuarnSpline>())
        {
            var geometry = new QuarnSplineGeometry();
            spline.CopyToWorld(geometry);
            geometry.GetCurves(curves);
        }
        var mesh = meshFilter.Mesh;
        mesh.Colors = [.. mesh.Points.Select(point => ColorAt(Vector3.Transform(point, meshFilter.Object.ToWorld), curves))];
        return [meshFilter, mesh];
    }

    private Color ColorAt(Vector3 point, List<BezierCurve> curves)
    {
        float nearest = distance;
        foreach (var curve in curves)
            nearest = MathF.Min(nearest, Vector3.Distance(point, curve.Position(curve.Projection(point, 0.001f))));
        return Color.Mix(maxColor, minColor, nearest / distance);
    }
}
