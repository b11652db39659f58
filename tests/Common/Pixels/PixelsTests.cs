using Quarn.Fx.Sprites;
using Quarn.Fx.Sprites.SdfPipeline;
using Quarn.Game.Coloring.Core;

namespace Tests.Common;

public class PixelsTests
{
    // Value and length of each run, and the bytes that stand for them.
    [TestCase(RLEFormat.RLE256, "5x300", "05 FE 05 2C")]
    [TestCase(RLEFormat.RLE64, "3x1 0x64", "C0 3F")]
    [TestCase(RLEFormat.RLEAdaptive4Bpp, "0x6 2x3", "05 8A")]
    [TestCase(RLEFormat.RLEAdaptive2Bpp, "0x200 4x40", "7E 48 FE E8")]
    public void PalettePicturesComeBackOutOfTheirFiles(RLEFormat format, string runs, string bytes)
    {
        byte[] pixels = [.. runs.Split(' ').SelectMany(run => Enumerable.Repeat(byte.Parse(run[..1]), int.Parse(run[2..])))];
        var image = new RGBAPaletteImage(pixels.Length, 1, RGBAPaletteImage.CreateAlphaPalette(6)) { DownSample = 2 };
        image.SetBytes(pixels);

        byte[] file = image.EncodeToRLE(format);

        const int Header = 20 + 6 * 4 + 4;
        Assert.That(Convert.ToHexString(file[Header..]), Is.EqualTo(bytes.Replace(" ", "")));
        var read = new RGBAPaletteImage(file);
        Assert.That(read.GetBytes(), Is.EqualTo(pixels));
        Assert.That((read.DownSample, read.GetColor(5)), Is.EqualTo((2, new RGBAColor(0, 0, 0, 255))));
        Assert.That(() => new RGBAPaletteImage(file[..^1]), Throws.InstanceOf<IOException>());
    }

    [Test]
    public void AFormatWithTooFewColoursIsRefused()
    {
        var image = new RGBAPaletteImage(2, 1, RGBAPaletteImage.CreateAlphaPalette(6)) { [1, 0] = 5 };
        Assert.That(() => image.EncodeToRLE(RLEFormat.RLE64), Throws.InvalidOperationException);
    }

    [Test]
    public void SoftEdgesTakeTheColourBesideThem()
    {
        var (red, mixed, blue) = (new Color(1, 0, 0), new Color(0.5f, 0, 0.5f), new Color(0, 0, 1));
        var image = new RGBAImage(5, 1);
        new[] { red, red, mixed, blue, blue }.CopyTo(image.Pixels, 0);
        var palette = new RGBAPalette();
        palette.AddColor(new RGBAColor(red));
        palette.AddColor(new RGBAColor(blue));
        Assert.That(new RGBAPaletteImage(image, palette, 10).GetBytes(), Is.EqualTo(new byte[] { 0, 0, 1, 1, 1 }));
    }

    [Test]
    public void DistancesAreThoseOfADisc()
    {
        const int Side = 101;
        const float Radius = 30.3f;
        var disc = new RGBAImage(Side, Side);
        for (int i = 0; i < disc.Pixels.Length; i++)
            disc.Pixels[i] = Color.White with { A = Math.Clamp(Radius - FromMiddle(i) + 0.5f, 0, 1) };
        var field = QuarnSdfGenerator.Generate(disc, 32, 32, 32);
        float worst = Enumerable.Range(0, disc.Pixels.Length).Where(i => MathF.Abs(FromMiddle(i) - Radius) < 20)
            .Max(i => MathF.Abs((field.Pixels[i].A - 0.5f) * 64 - (Radius - FromMiddle(i))));
        Assert.That(worst, Is.LessThan(0.3f), "pixels");

        static float FromMiddle(int i) => Vector2.Distance(new Vector2(i % Side, i / Side), new Vector2(Side / 2));
    }

    // Opacity of each pixel in tenths.
    [TestCase("blur", "00000\n00600\n00000", "00100\n01210\n00100")]
    [TestCase("half", "0088\n0088", "08")]
    [TestCase("narrower", "390", "53")]
    [TestCase("room", "000\n090\n000", "000\n090\n000")]
    [TestCase("cut", "0990\n0990", "99\n99")]
    public void PicturesAreMadeReady(string how, string before, string after)
    {
        var (image, clear) = (Read(before), Color.White with { A = 0 });

        var changed = how switch
        {
            "blur" => image.SimpleBlur(clear),
            "half" => image.DownSample(2),
            "narrower" => image.Resize(2, 1),
            "room" => new QuarnSdfExpand { AlphaCutoff = 0.5f, ExpandSize = 1 }.Process(image),
            _ => image.SetTransparentPaddings(0, 0.5f, clear, crop: true, out _),
        };

        Assert.That(Write(changed), Is.EqualTo(after));

        static RGBAImage Read(string rows)
        {
            string[] lines = rows.Split('\n');
            var image = new RGBAImage(lines[0].Length, lines.Length);
            for (int i = 0; i < image.Pixels.Length; i++)
                image.Pixels[i] = Color.White with { A = (lines[i / image.Width][i % image.Width] - '0') / 10f };
            return image;
        }

        static string Write(RGBAImage image) => string.Join('\n', image.Pixels.Select(color => (int)(color.A * 10 + 0.1f)).Chunk(image.Width).Select(row => string.Concat(row)));
    }

    [Test]
    public void ColoursSpreadUnderClearPixels()
    {
        var (red, blue) = (new Color(1, 0, 0), new Color(0, 0, 1));
        var image = new RGBAImage(5, 1) { [0, 0] = red, [4, 0] = blue };

        var filled = new QuarnFillTransparentColor().Process(image);

        Color[] expected = [red, red with { A = 0 }, new Color(0.5f, 0, 0.5f, 0), blue with { A = 0 }, blue];
        Assert.That(filled.Pixels, Is.EqualTo(expected));
    }

    [Test]
    public void ASpriteShowsAPaletteFile()
    {
        var image = new RGBAPaletteImage(4, 2, [new RGBAColor(200, 0, 0, 128)]) { DownSample = 2 };
        using var play = Play.Scene("Meadow");
        var it = new SceneObject("It");
        var picture = it.Add<Picture>();
        it.Add<RLESprite>().SetRLETexture(new TextFile(image.EncodeToRLE(RLEFormat.RLE64)));
        Assert.That(picture.Sprite!.Size, Is.EqualTo(new Vector2(0.08f, 0.04f)));
    }
}
