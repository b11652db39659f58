using Outlines;
using Quarn.Fx.Sprites;
using Quarn.Game.Coloring.Core.RLECompression;
using SkiaSharp;
using Svg.Skia;

// Turns the drawings beside this tool into what the colouring game reads: `dotnet run --project tools/Outlines -c Release`.
// Line drawings in `drawings`: lines are black and closed, paper is white; no place to colour should be smaller than a child's fingertip.
// Pictures of flat colours in `pictures`: they get their lines here, and taps bring out their colours again.

const int Bits = 2, MostRegions = 64;

string root = Directory.GetCurrentDirectory();
while (!File.Exists(Path.Combine(root, "Quarn.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run it inside the repository");
foreach (string file in Directory.GetFiles(Path.Combine(root, "tools/Outlines/drawings"), "*.svg").Order())
{
    var picture = Read(file, 1, SKColorType.Gray8);
    // Brightness from 0, ink, to 3, paper.
    byte[] values = [.. picture.Pixels.Select(color => (byte)(color.G * 3 + 0.5f))];
    Write(file, "Outlines", "TextureRLEAsset", picture.Width, values, Regions.Find(values, picture.Width).Count, "");
}
foreach (string file in Directory.GetFiles(Path.Combine(root, "tools/Outlines/pictures"), "*.svg").Order())
{
    var painted = new PaintedPicture(Read(file, PaintedPicture.Scale, SKColorType.Rgba8888));
    Write(file, "Tap", "QuarnColoring", painted.Width, painted.Values, painted.Colors.Count, $", colors: [{string.Join(", ", painted.Colors.Select(color => $"\"{color}\""))}]");
}

static RGBAImage Read(string file, int scale, SKColorType colors)
{
    using var drawing = new SKSvg();
    var size = drawing.Load(file)!.CullRect;
    using var picture = new SKBitmap((int)size.Width * scale, (int)size.Height * scale, colors, SKAlphaType.Opaque);
    using (var canvas = new SKCanvas(picture))
    {
        canvas.Clear(SKColors.White);
        canvas.Scale(scale);
        canvas.DrawPicture(drawing.Picture);
    }
    using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
    return RGBAImage.Read(png.AsSpan());
}

void Write(string drawing, string folder, string type, int width, byte[] values, int regions, string more)
{
    string name = Path.GetFileNameWithoutExtension(drawing);
    Console.WriteLine($"{name}: {regions} regions{(regions > MostRegions ? ", too many" : "")}");
    var runs = new RLECompressor(new RLELine64Writer());
    runs.LoadBytes(values);
    File.WriteAllText(Path.Combine(root, "src/Game/Creative/Coloring", folder, name + ".asset.yaml"),
        $"{type}: {{ width: {width}, height: {values.Length / width}, bpp: {Bits}, data: {Convert.ToBase64String(runs.Compress())}{more} }}\n");
}
