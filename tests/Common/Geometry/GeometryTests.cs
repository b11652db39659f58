using Utils.Geometry;

namespace Tests.Game.Common;

public class GeometryTests
{
    [Test]
    public void ASmoothWayPassesThroughItsPoints()
    {
        var way = new Spline();
        Assert.That(way.GetPosition(1), Is.EqualTo(Vector3.Zero));
        way.SetPoints([Vector3.Zero, Vector3.UnitX, Vector3.UnitX, new(1, 2, 0)]);

        Assert.That(new[] { -1, 1, 3, 5f }.Select(way.GetPosition), Is.EqualTo(new[] { way.points[0], way.points[1], way.points[3], way.points[3] }));
    }

    [Test]
    public void NormalsAreSmoothAcrossSeams()
    {
        // A roof: two slopes that share the places of its ridge, and a face without area.
        Vector3[] vertices = [new(0, 1, 0), new(0, 1, 1), new(-1, 0, 0), new(0, 1, 0), new(1, 0, 0), new(0, 1, 1)];
        var normals = MeshHelper.CalcNormals(vertices, [0, 2, 1, 3, 5, 4, 0, 0, 1]);

        Assert.That(normals[0], Is.EqualTo(normals[3]));
        Assert.That(Math.Abs(normals[0].Y), Is.EqualTo(1).Within(1e-5f));
    }

    [Test]
    public void ACameraSeesWhatStandsBeforeIt()
    {
        World.Reset();
        var view = new Frustum(new SceneObject("Camera").Add<Camera>());
        Assert.That(view.Cross(new Bounds(new(0, 0, 5), Vector3.One)), Is.True);
        Assert.That(view.Cross(new Bounds(new(0, 0, -5), Vector3.One)), Is.False);
    }
}
