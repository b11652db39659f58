namespace CreativeGames.Games.Coloring;

/// <summary>A child's painting on the disk, and a small picture of it for the gallery.</summary>
public static class SavedPainting
{
    /// <summary>None when there is none yet, or when it can't be read: then the paper is white.</summary>
    public static Texture? Read(string name) => ReadFile(File(name));

    public static Texture? ReadPreview(string name) => ReadFile(PreviewFile(name));

    /// <summary>The files are made and written beside the running game.</summary>
    /// <param name="finish">Makes the painting, on another thread. Nobody may change it until `written` is called.</param>
    public static void Write(string name, Func<Texture> finish, Action? written = null)
    {
        Texture painting = null!;
        Folders.WriteLater(File(name), () => (painting = finish()).ToPng());
        Folders.WriteLater(PreviewFile(name), () =>
        {
            var preview = Half(painting);
            written?.Invoke();
            return preview.ToPng();
        });
    }

    private static string File(string name) => Path.Combine(Folders.Saves, "Coloring", name + ".png");

    private static string PreviewFile(string name) => Path.Combine(Folders.Saves, "Coloring", name + "_Preview.png");

    private static Texture? ReadFile(string file)
    {
        Folders.FinishWriting();
        if (!System.IO.File.Exists(file))
            return null;
        var picture = new Texture(1, 1);
        if (picture.Decode(System.IO.File.ReadAllBytes(file)))
            return picture;
        Log.Error("The painting can't be read", file);
        Folders.SetAside(file);
        return null;
    }

    private static Texture Half(Texture painting)
    {
        var half = new Texture(painting.Width / 2, painting.Height / 2);
        Span<byte> from = painting.Pixels, to = half.Pixels;
        int row = painting.Width * 4;
        for (int i = 0; i < to.Length; i++)
        {
            // The same part of the colour in four neighbours.
            int pixel = i / 4, first = pixel / half.Width * 2 * row + pixel % half.Width * 8 + i % 4;
            to[i] = (byte)((from[first] + from[first + 4] + from[first + row] + from[first + row + 4]) / 4);
        }
        return half;
    }
}
