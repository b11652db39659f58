using Outlines;
using Quarn.Fx.Sprites;
using Quarn.Fx.Sprites.SdfPipeline;
using Quarn.Game.Coloring.Core;
using Quarn.Game.Coloring.Core.RLECompression;
using SkiaSharp;
using Svg.Skia;

// Turns the drawings beside this tool into what the colouring game reads: `dotnet run --project tools/Outlines -c Release`.
// Line drawings in `drawings`: lines are black and closed, paper is white; no place to colour should be smaller than a child's fingertip.
// Pictures of flat colours in `pictures`: they get their lines here, and taps bring out their colours again.
// Both may be SVG files of 1024 x 768, or PNG files of any size: scanned lines get the width of the others.
// Shapes of brushes in `tips`: they become fields of distances, out of which the paint gets soft or sharp edges.
// With the name of a PNG or JPEG file behind it, it also writes there which colours the pictures have.

const int Bits = 2, MostRegions = 64, SheetColumns = 8, TipReach = 32;

string root = Directory.GetCurrentDirectory();
while (!File.Exists(Path.Combine(root, "Quarn.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run it inside the repository");
foreach (string file in Sources("drawings"))
{
    var picture = IsDrawing(file) ? Read(file, 1, SKColorType.Gray8, SKColors.White) : DrawnPicture.Thicken(RGBAImage.Read(File.ReadAllBytes(file)), 2).DownSample(2);
    // Brightness from 0, ink, to 3, paper.
    byte[] values = [.. picture.Pixels.Select(color => (byte)(color.G * 3 + 0.5f))];
    Write(file, "Outlines", "TextureRLEAsset", picture.Width, values, Regions.Find(values, picture.Width).Count, "");
}
var colors = new RGBAPalette();
foreach (string file in Sources("pictures"))
{
    var painted = new PaintedPicture(IsDrawing(file) ? Read(file, PaintedPicture.Scale, SKColorType.Rgba8888, SKColors.White) : DrawnPicture.Flatten(RGBAImage.Read(File.ReadAllBytes(file)), PaintedPicture.Scale));
    Write(file, "Tap", "QuarnColoring", painted.Width, painted.Values, painted.Colors.Count, $", colors: [{string.Join(", ", painted.Colors.Select(color => $"\"{color}\""))}]");
    painted.Colors.ForEach(color => colors.AddColor(new RGBAColor(Color.Parse(color))));
}
if (args is [var sheet])
{
    var swatches = colors.GetImage(SheetColumns, (colors.Count + SheetColumns - 1) / SheetColumns, 64, 64, []);
    File.WriteAllBytes(sheet, sheet.EndsWith(".png", StringComparison.Ordinal) ? swatches.EncodeToPNG() : swatches.EncodeToJPG(90));
}

var tips = new QuarnSdfCreationConfig
{
    PreProcessors = [new QuarnFillDominantColor { AlphaCutoff = 0.5f }, new QuarnSdfExpand { ExpandSize = TipReach }],
    InsideDistance = TipReach,
    OutsideDistance = TipReach,
    ImportFolder = "tips",
    PostFix = "-tip.png",
};
foreach (string file in Sources(tips.ImportFolder))
    File.WriteAllBytes(Path.Combine(root, "src/Game/Creative/Coloring/Game", Path.GetFileNameWithoutExtension(file) + tips.PostFix), tips.Create(Open(file)).EncodeToPNG());

RGBAImage Open(string file) => IsDrawing(file) ? Read(file, 1, SKColorType.Rgba8888, SKColors.Empty) : RGBAImage.Read(File.ReadAllBytes(file));

IEnumerable<string> Sources(string folder) => Directory.GetFiles(Path.Combine(root, "tools/Outlines", folder)).Order();

static bool IsDrawing(string file) => file.EndsWith(".svg", StringComparison.Ordinal);

static RGBAImage Read(string file, int scale, SKColorType colors, SKColor paper)
{
    using var drawing = new SKSvg();
    var size = drawing.Load(file)!.CullRect;
    using var picture = new SKBitmap((int)size.Width * scale, (int)size.Height * scale, colors, paper == SKColors.White ? SKAlphaType.Opaque : SKAlphaType.Premul);
    using (var canvas = new SKCanvas(picture))
    {
        canvas.Clear(paper);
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
