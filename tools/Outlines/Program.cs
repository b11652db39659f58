using System.Buffers.Binary;
using SkiaSharp;
using Svg.Skia;

// Turns the line drawings beside this tool into what the colouring game reads: `dotnet run --project tools/Outlines -c Release`.
// Lines are black and closed, paper is white; no place to colour should be smaller than a child's fingertip.

const int Bits = 2, LongestRun = 64, MostRegions = 64;

string root = Directory.GetCurrentDirectory();
while (!File.Exists(Path.Combine(root, "Quarn.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run it inside the repository");
string target = Path.Combine(root, "src/Game/Creative/Coloring/Outlines");
Directory.CreateDirectory(target);
foreach (string file in Directory.GetFiles(Path.Combine(root, "tools/Outlines/drawings"), "*.svg").Order())
{
    string name = Path.GetFileNameWithoutExtension(file);
    using var drawing = new SKSvg();
    var size = drawing.Load(file)!.CullRect;
    using var picture = new SKBitmap((int)size.Width, (int)size.Height, SKColorType.Gray8, SKAlphaType.Opaque);
    using (var canvas = new SKCanvas(picture))
    {
        canvas.Clear(SKColors.White);
        canvas.DrawPicture(drawing.Picture);
    }
    byte[] values = Values(picture);
    int regions = CountRegions(values, picture.Width);
    Console.WriteLine($"{name}: {regions} regions{(regions > MostRegions ? ", too many" : "")}");
    File.WriteAllText(Path.Combine(target, name + ".asset.yaml"),
        $"TextureRLEAsset: {{ width: {picture.Width}, height: {picture.Height}, bpp: {Bits}, data: {Convert.ToBase64String(Runs(values))} }}\n");
}

// Brightness from 0, ink, to 3, paper; the bottom row first.
static byte[] Values(SKBitmap picture)
{
    byte[] values = new byte[picture.Width * picture.Height];
    var pixels = picture.GetPixelSpan();
    for (int y = 0; y < picture.Height; y++)
        for (int x = 0; x < picture.Width; x++)
            values[(picture.Height - 1 - y) * picture.Width + x] = (byte)((pixels[y * picture.RowBytes + x] * 3 + 127) / 255);
    return values;
}

// Their number, then one byte each: the value in the two high bits, the length less one in the others.
static byte[] Runs(byte[] values)
{
    var runs = new List<byte>();
    for (int first = 0, end; first < values.Length; first = end)
    {
        for (end = first + 1; end < values.Length && end - first < LongestRun && values[end] == values[first];)
            end++;
        runs.Add((byte)(values[first] << 6 | end - first - 1));
    }
    byte[] result = new byte[4 + runs.Count];
    BinaryPrimitives.WriteInt32LittleEndian(result, runs.Count);
    runs.CopyTo(result, 4);
    return result;
}

static int CountRegions(byte[] values, int width)
{
    bool[] seen = new bool[values.Length];
    var open = new Stack<int>();
    int count = 0;
    for (int start = 0; start < values.Length; start++)
    {
        if (seen[start] || values[start] == 0)
            continue;
        count++;
        Look(start);
        while (open.TryPop(out int at))
        {
            if (at % width > 0)
                Look(at - 1);
            if (at % width < width - 1)
                Look(at + 1);
            if (at >= width)
                Look(at - width);
            if (at < values.Length - width)
                Look(at + width);
        }
    }
    return count;

    void Look(int at)
    {
        if (seen[at] || values[at] == 0)
            return;
        seen[at] = true;
        open.Push(at);
    }
}
