using Quarn.Game.LearnWrite;
using QuarnGeometry;

namespace Tests.Game.Common;

public class StrokeTests
{
    private const string Drawing = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 700 700" width="700" height="700">
          <g id="bar" border="70"><rect width="280" height="140" fill="#fff"/></g>
        </svg>
        """;

    private DataFolder _files;

    [SetUp]
    public void SetUp() => _files = new DataFolder().With("stroke.svg", Drawing);

    [TearDown]
    public void TearDown() => _files.Dispose();

    [Test]
    public void AStrokeReachesFromItsStartToItsFinishWithItsEndsBeyond()
    {
        Load("SplineSlicedMesh: { sprite: stroke/bar, width: 3, finishAmount: 0.5 }");
        Assert.That(Extent(), Is.EqualTo((-11f, -1.5f, 12f, 3f)), "an end of the bar is one unit long");

        var stroke = Scenes.Find<SplineSlicedMesh>()!;
        stroke.FinishAmount = 2;
        World.Frame();
        Assert.That(Extent(), Is.EqualTo((-11f, -1.5f, 22f, 3f)));

        Scenes.Find<QuarnSpline>()!.points.Clear();
        World.Frame();
        Assert.That(Mesh.Triangles, Is.Empty);
    }

    // The bar is four units long, the whole stroke twenty.
    [TestCase(1, false, 5)]
    [TestCase(0.5f, false, 2.5f)]
    [TestCase(0.5f, true, 2)]
    [TestCase(0.05f, true, 1)]
    public void TilesRepeatAlongAStroke(float finish, bool adaptive, float tiles)
    {
        Load($"SplineTiledMesh: {{ sprite: stroke/bar, adaptive: {(adaptive ? "true" : "false")}, finishAmount: {finish} }}");
        Assert.That(Mesh.Uv.Max(it => it.X), Is.EqualTo(tiles).Within(0.01f));
        Assert.That(Extent().Height, Is.EqualTo(2).Within(1e-4f));
    }

    [Test]
    public void StrokesFillOneAfterTheOther()
    {
        string[] strokes = [.. from name in (string[])["A", "B", "C"]
                               select $"{name}: {{ QuarnSpline, SplineSlicedMesh: {{ sprite: stroke/bar }}, SplineSlicedMeshAmount: {{ slicedMeshes: [{name}], blendColor: true }} }}"];
        _files.Load($"objects: {{ All: {{ SplineSlicedMeshChildAmountController: {{ amount: 0.5 }}, objects: {{ {string.Join(", ", strokes)} }} }} }}");
        World.Frame();

        Assert.That(World.Errors, Is.Empty);
        Assert.That(Scenes.FindAll<SplineSlicedMesh>().Select(it => (it.FinishAmount, it.Color.A)), Is.EqualTo(new[] { (1f, 1f), (0.5f, 0.5f), (0f, 0f) }));
    }

    private static Mesh Mesh => Scenes.Find<Model>()!.Mesh;

    private static (float X, float Y, float Width, float Height) Extent()
    {
        var (min, size) = (Mesh.Bounds.Min, Mesh.Bounds.Size);
        return (MathF.Round(min.X, 3), MathF.Round(min.Y, 3), MathF.Round(size.X, 3), MathF.Round(size.Y, 3));
    }

    private void Load(string stroke)
    {
        _files.Load($"objects: {{ Stroke: {{ QuarnSpline: {{ points: [[-10, 0], [0, 0], [10, 0]] }}, {stroke} }} }}");
        World.Frame();
        Assert.That(World.Errors, Is.Empty);
    }
}
