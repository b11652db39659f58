using Utils.Fx;
using Utils.Meshes.Silhouette;
using Utils.Meshes.Stroke;

namespace Tests.Common;

public class OutlineTests
{
    [Test]
    public void ACubeSeenOverItsCornerHasAnOutlineOfSixEdges()
    {
        var cube = Cube();
        var edges = new SilhouetteEdges(cube, new SilhouetteConfig { outEdges = true, calcNormals = true });
        edges.UpdateDirection(Vector3.One);
        Assert.That(Lines(edges), Has.Count.EqualTo(6).And.None.Matches<(Vector3 A, Vector3 B)>(edge => Vector3.Distance(edge.A, edge.B) > 1.01f), "no diagonals");

        edges.UpdatePoint(new Vector3(0.5f, 0.5f, -10));
        Assert.That(Lines(edges).Select(edge => edge.A.Z), Is.EqualTo(new float[] { 0, 0, 0, 0 }), "from near its front, only that");
    }

    [Test]
    public void TheOutlineOfAFlatThingLiesAroundItInOneWidth()
    {
        var square = new Mesh { Points = [new(0, 0, 0), new(1, 0, 0), new(1, 1, 0), new(0, 1, 0)], Triangles = [0, 1, 2, 0, 2, 3] };
        var edges = new SilhouetteEdges(square, new SilhouetteConfig { outEdges = true, normalsDistance = 0.2f });
        edges.UpdateDirection(Vector3.UnitZ);
        var outline = new Mesh();
        edges.Bind(outline);
        Assert.That(Lines(edges), Has.Count.EqualTo(4));
        Assert.That((outline.Bounds.Min, outline.Bounds.Size), Is.EqualTo((new Vector3(-0.2f, -0.2f, 0), new Vector3(1.4f, 1.4f, 0))).Using<Vector3>(Calc.Same));
    }

    [Test]
    public void AStrokeFollowsItsMeshAlsoWhenThatHasGrown()
    {
        var triangle = new Mesh { Points = [new(0, 0, 0), new(1, 0, 0), new(0, 1, 0)], Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ], Triangles = [0, 1, 2] };
        var builder = new StrokeBuilderTrapezium(triangle) { config = new StrokeConfig { lengthWeight = 0.1f, normalsWeight = 0.5f } };
        var stroke = new Mesh();
        builder.Build();
        builder.Bind(stroke);
        Assert.That((stroke.Points.Length, stroke.Triangles.Length, stroke.Points[0], stroke.Points[2]), Is.EqualTo((18, 36, new Vector3(-0.1f, 0, 0), new Vector3(1, 0, -0.5f))));

        builder.UpdateSource(Cube());
        builder.Build();
        builder.Bind(stroke);
        Assert.That(stroke.Triangles.Max(), Is.EqualTo(12 * 3 * 6 - 1));
    }

    [Test]
    public void LinesAndLargerCopiesAreMadeAtOnce()
    {
        var triangle = new Mesh { Points = [new(0, 0, 0), new(1, 0, 0), new(0, 1, 0)], Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ], Triangles = [0, 1, 2] };
        var config = new StrokeConfig { lengthWeight = 0.1f, normalsWeight = 0.5f };
        var made = new Mesh();
        StrokeBuilderHelpers.CreateFromEdges(triangle, made, config);
        Assert.That((made.Points.Length, made.Points[3], made.Triangles.Length, made.Triangles[^1]), Is.EqualTo((12, new Vector3(1.1f, 0, 0), 18, 11)));
        StrokeBuilderHelpers.CreateFromTriangles(triangle, made, config);
        Assert.That(made.Points[1], Is.EqualTo(new Vector3(1, 0, -0.5f)));
        StrokeBuilderHelpers.CreateFromScale(triangle, made, config);
        Assert.That((made.Points[1], made.Triangles), Is.EqualTo((new Vector3(1.5f, 0, 0), triangle.Triangles)));
    }

    [TestCase("StrokeFx: { origin: Tile, target: Tile/Lines, config: { normalsWeight: 0.1, lengthWeight: 0 } }")]
    [TestCase("StaticSilhouetteMeshBuilder: { sourceMesh: Tile, target: Tile/Lines, outEdges: true, normalsDistance: 0.1 }")]
    public void AFlatModelGetsLinesOfTheGivenWidth(string lines)
    {
        using var files = new DataFolder();
        files.With("tile.svg", "<svg xmlns='http://www.w3.org/2000/svg'><rect width='70' height='70'/></svg>").Load($$"""
            objects:
              Tile: { Model: { mesh: { of: tile, rim: 0 } }, {{lines}}, objects: { Lines: { Model: } } }
            """);
        Assert.That(World.Errors, Is.Empty);
        Assert.That(Sight.Find("Lines")!.Get<Model>()!.Mesh.Bounds.Size.X, Is.EqualTo(1.2f).Within(0.01f));
    }

    [Test]
    public void AHighlightedThingShinesAndIsItselfAgainAfterIt()
    {
        using var files = new DataFolder();
        files.With("tile.svg", "<svg xmlns='http://www.w3.org/2000/svg'><rect width='70' height='70'/></svg>").Load("""
            objects:
              Tile: { Picture: { sprite: tile, material: { shader: tinted, _Tint: red } }, Highlight: }
            """);
        var tile = Sight.Find("Tile")!.Get<Picture>()!;
        Assert.That((tile.Material.Shader, tile.Material.Get<Color>("_Tint")), Is.EqualTo(("highlighted", Color.Parse("red"))));

        Scenes.Find<Highlight>()!.SetHighlight(false);
        World.Frames(20);
        Assert.That(tile.Material.Shader, Is.EqualTo("tinted"));
    }

    [Test]
    public void AnEffectInANewColourKeepsTheDifferencesBetweenItsParts()
    {
        using var files = new DataFolder();
        files.Load("""
            objects:
              Root:
                Particles: { colors: ["#00FF00"] }
                FxSimpleController:
                objects: { Other: { Particles: { colors: ["#00FFFF", white] } } }
            """);
        var (main, other) = (Sight.Find("Root")!.Get<Particles>()!, Sight.Find("Other")!.Get<Particles>()!);
        Scenes.Find<FxSimpleController>()!.SetRootAndApplyNewScheme(new Color(1, 0, 0));
        Assert.That(main.Colors, Is.EqualTo(new[] { new Color(1, 0, 0) }));
        Assert.That(other.Colors[0].ToHsv().X, Is.EqualTo(1 / 6f).Within(0.001f), "as far from red as cyan is from green");
        Assert.That(other.Colors[1], Is.EqualTo(Color.White));
    }

    private static List<(Vector3 A, Vector3 B)> Lines(SilhouetteEdges edges)
    {
        var mesh = new Mesh();
        edges.Bind(mesh);
        return [.. mesh.Triangles.Chunk(6).Where(band => band[0] != band[1]).Select(band => (mesh.Points[band[0]], mesh.Points[band[5]]))];
    }

    // Each side has corners of its own, as models have.
    private static Mesh Cube()
    {
        var points = new List<Vector3>();
        foreach (var (right, up) in new[] { (Vector3.UnitX, Vector3.UnitY), (Vector3.UnitY, Vector3.UnitZ), (Vector3.UnitZ, Vector3.UnitX) })
        {
            points.AddRange([Vector3.Zero, up, up + right, right]);
            var far = Vector3.Cross(right, up);
            points.AddRange([far, far + right, far + right + up, far + up]);
        }
        return new Mesh { Points = [.. points], Triangles = [.. Enumerable.Range(0, 6).SelectMany(side => new[] { 0, 1, 2, 0, 2, 3 }.Select(corner => side * 4 + corner))] };
    }
}
