namespace Tests.Engine.Drawing;

public class CutoutTests
{
    // Notches, holes in holes, single pieces beside it, a letter's curves.
    private const string Shapes = """
        <svg viewBox="0 0 1920 1080"><g id="it" pivot="960 540">
          <path d="M900 480H1020V600H960L945 570 930 600H900Z M915 495V555H1005V495Z M930 505H990V545H930Z M940 515V535H950V515Z M970 515V535H980V515Z" fill-rule="evenodd" fill="#FF0000"/>
          <t x="1000" y="580" size="30" fill="#0000FF">8</t><circle cx="905" cy="612" r="6" fill="#FF0000"/>
          <path d="M960 604 L925 639 H950 C938 619 982 619 970 639 H995 Z" fill="#FF0000"/>
        </g></svg>
        """;

    [Test]
    public void AMeshCutFromADrawingLooksLikeIt()
    {
        using var files = new DataFolder();
        var view = new View();
        files.With("shapes.svg", Shapes);
        var picture = new SceneObject("Picture").Add<Picture>();
        picture.Sprite = Assets.Get<Sprite>("shapes/it");
        string[] drawn = Pixels();
        picture.Object.Destroy();
        var model = new SceneObject("Model").Add<Model>();
        model.Mesh = Assets.Get<Mesh>("shapes/it")!;
        model.Material = new Material("plain");
        model.Material.Set("_MainTex", Assets.Get<Texture>("shapes/it"));

        string[] cut = Pixels();

        // Smooth edges may differ by a little.
        Assert.That(drawn.Zip(cut).Count(pair => Distance(pair.First, pair.Second) > 0.7f), Is.Zero);
        Assert.That(drawn.Zip(cut).Count(pair => pair.First != pair.Second), Is.LessThan(drawn.Length / 10));

        static float Distance(string a, string b)
        {
            Color from = Color.Parse(a), to = Color.Parse(b);
            return MathF.Max(MathF.Abs(from.R - to.R), MathF.Max(MathF.Abs(from.G - to.G), MathF.Abs(from.B - to.B)));
        }

        string[] Pixels()
        {
            view.Draw();
            return [.. Enumerable.Range(0, 100 * 100).Select(i => view.At(i % 100 / 50f - 0.985f, i / 100 / 50f - 0.985f))];
        }
    }
}
