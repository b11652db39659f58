using SkiaSharp;

// Draws `icon.svg` beside this tool as the program's icon: `dotnet run --project tools/Icon`.
// `icon.ico` goes into the program's file on Windows, `icon.png` is what other systems show for its window.

const int LargestSmall = 32, WindowSize = 128;
int[] sizes = [16, 20, 24, 32, 40, 48, 64, 128, 256];

string root = Directory.GetCurrentDirectory();
while (!File.Exists(Path.Combine(root, "Quarn.slnx")))
    root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("Run it inside the repository");
var drawing = DrawingFile.Read(Path.Combine(root, "tools/Icon/icon.svg"));
byte[][] pictures = [.. sizes.Select(Draw)];

File.WriteAllBytes(Path.Combine(root, "src/Game/icon.png"), Draw(WindowSize));
using var icon = new BinaryWriter(File.Create(Path.Combine(root, "src/Game/icon.ico")));
icon.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
int place = 6 + 16 * sizes.Length;
for (int i = 0; i < sizes.Length; i++)
{
    // 256 is written as 0. One plane, 32 bits a pixel.
    icon.Write([(byte)sizes[i], (byte)sizes[i], 0, 0, 1, 0, 32, 0]);
    icon.Write(pictures[i].Length);
    icon.Write(place);
    place += pictures[i].Length;
}
foreach (byte[] picture in pictures)
    icon.Write(picture);

byte[] Draw(int size)
{
    using var bitmap = new SKBitmap(size, size);
    using var canvas = new SKCanvas(bitmap);
    canvas.Scale(size / 256f);
    canvas.DrawPicture(drawing.Find(size <= LargestSmall ? "small" : "large")!.Picture);
    canvas.Flush();
    using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
    return png.ToArray();
}
