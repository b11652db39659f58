namespace Tests.Engine.Drawing;

public class ShaderTests
{
    private const string Red = "#FF0000", Blue = "#0000FF", White = "#FFFFFF";

    [Test]
    public void EachPartOfAMeshShowsItsOwnMaterial()
    {
        var view = new View();
        var model = new SceneObject("Model").Add<Model>();
        model.Mesh = new Mesh { Points = [new(-1, -1, 0), new(0, -1, 0), new(0, 1, 0), new(1, -1, 0), new(0, -1, 0), new(0, 1, 0)], Triangles = [0, 1, 2, 3, 4, 5], Parts = [0, 3] };
        model.Materials = [Tinted(Red), Tinted(Blue)];

        Assert.That((view.Draw().At(-0.2f, -0.5f), view.At(0.2f, -0.5f)), Is.EqualTo((Red, Blue)));
    }

    [Test]
    public void WhatAMaterialLeavesOutIsAsInTheShader()
    {
        var view = new View();
        var (first, second) = (View.Square(White), View.Square(White));
        (first.Object.Position, first.Material) = (new Vector3(-0.5f, 0, 0), Tinted(Red));
        (second.Object.Position, second.Material) = (new Vector3(0.5f, 0, 0), new Material("tinted"));

        Assert.That((view.Draw().At(-0.5f, 0), view.At(0.5f, 0)), Is.EqualTo((Red, White)));
    }

    // A second texture lies over the whole picture, wherever its pixels are; and the points of the picture can be moved.
    [Test]
    public void ShadersKnowThePlaceInThePictureAndMovePoints()
    {
        using var files = new DataFolder();
        files.With("cards.svg", """<svg viewBox="0 0 1920 1080"><rect id="other" width="200" height="90" fill="#00FF00"/><rect id="card" width="70" height="70" fill="#FFFFFF"/></svg>""")
            .With("covered.glsl", """
                uniform sampler2D _Cover; uniform float _Up;
                vec3 place(vec3 world, vec3 normal) { return world + vec3(0, _Up, 0); }
                vec4 paint(vec2 uv, vec4 tint) { return texture(_MainTex, uv) * texture(_Cover, place2) * tint; }
                """);
        var view = new View();
        var cover = new Texture(2, 1) { Smooth = false };
        new byte[] { 255, 0, 0, 255, 0, 0, 255, 255 }.CopyTo(cover.Pixels);
        // On the same sheet.
        new SceneObject("Other") { Position = new Vector3(9, 0, 0) }.Add<Picture>().Sprite = Assets.Get<Sprite>("cards/other");
        var card = new SceneObject("Card").Add<Picture>();
        (card.Sprite, card.Material) = (Assets.Get<Sprite>("cards/card"), new Material("covered"));
        card.Material.Set("_Cover", cover);
        card.Material.Set("_Up", 0.5f);

        view.Draw();

        Assert.That((view.At(-0.2f, 0.9f), view.At(0.2f, 0.9f), view.At(-0.2f, -0.2f)), Is.EqualTo((Red, Blue, White)));
    }

    [Test]
    public void WhoeverListensChangesACamerasPictureAsAWhole()
    {
        using var files = new DataFolder();
        files.With("swapped.glsl", "vec4 paint(vec2 uv, vec4 tint) { return texture(_MainTex, uv).bgra; }")
            .With("mirrored.glsl", "vec4 paint(vec2 uv, vec4 tint) { return texture(_MainTex, vec2(1 - uv.x, uv.y)); }");
        var view = new View();
        View.Square(Red).Object.Position = new Vector3(0.5f, 0, 0);
        foreach (string shader in new[] { "swapped", "mirrored" })
        {
            var through = new Material(shader);
            view.Camera.Drawn += (from, to) => global::Engine.Drawing.Copy(from, to, through);
        }

        Assert.That((view.Draw().At(-0.5f, 0), view.At(0.5f, 0)), Is.EqualTo((Blue, White)));
    }

    private static Material Tinted(string color)
    {
        var material = new Material("tinted");
        material.Set("_Tint", Color.Parse(color));
        return material;
    }
}
