using Velko.Shapes.MeshBuilders;

namespace Tests.Common.Shapes;

public class MeshBuilderTests
{
    private static readonly TestCaseData[] s_shapes =
    [
        new TestCaseData((MeshBuilder it) => it.Plane(new Bounds(default, new Vector3(2, 2, 0)), 1, 1), 4, 4f).SetName("Plane"),
        new TestCaseData((MeshBuilder it) => it.Plane(new Bounds(default, new Vector3(2, 3, 0)), 4, 2), 15, 6f).SetName("Plane of cells"),
        new TestCaseData((MeshBuilder it) => it.Ellipse(default, new Vector2(2), new Vector2(1), 32), 66, 12.49f).SetName("Ring"),
        new TestCaseData((MeshBuilder it) => it.Ellipse(default, new Vector2(2), new Vector2(1), 0.5f, 32), 132, 12.49f).SetName("Ring with soft edges"),
        new TestCaseData((MeshBuilder it) => it.Poly([new(0, 0), new(4, 0), new(4, 4), new(0, 4)], MathF.Sqrt(2), 1), 10, 16f).SetName("Closed band"),
    ];

    [TestCaseSource(nameof(s_shapes))]
    public void ShapesCoverTheirAreaOnceAndFaceTheCamera(Action<MeshBuilder> add, int points, float area)
    {
        var builder = new MeshBuilder();
        add(builder);
        add(builder);
        var mesh = new Mesh();
        builder.Bind(mesh);
        Assert.That(mesh.Points, Has.Length.EqualTo(2 * points));
        float[] areas = [.. mesh.Triangles.Chunk(3).Select(it => Vector3.Cross(mesh.Points[it[1]] - mesh.Points[it[0]], mesh.Points[it[2]] - mesh.Points[it[0]]).Z / 2)];
        Assert.That(areas, Is.All.Positive);
        Assert.That(areas.Sum(), Is.EqualTo(2 * area).Within(0.05f));
    }
}
