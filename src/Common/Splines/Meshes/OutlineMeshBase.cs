namespace QuarnGeometry;

/// <summary>What lies within or along one closed spline.</summary>
public abstract class OutlineMeshBase : SplineMeshBase
{
    [FromScene] public QuarnSpline spline;

    /// <summary>In the model's own space. Each corner comes once.</summary>
    protected List<Vector3> GetOutline()
    {
        var outline = new List<Vector3>();
        foreach (var curve in new BezierCurvesFilter([spline]).curves)
            for (int i = 0; i < spline.detail; i++)
                outline.Add(ToLocal(curve.Position((float)i / spline.detail)));
        return outline;
    }
}
