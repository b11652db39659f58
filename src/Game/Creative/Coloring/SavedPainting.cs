namespace CreativeGames.Games.Coloring;

/// <summary>A child's painting on the disk, and a small picture of it for the gallery.</summary>
public static class SavedPainting
{
    private const int PreviewPart = 2;

    /// <summary>None when there is none yet, or when it can't be read: then the paper is white.</summary>
    public static Texture? Read(string name) => ReadFile(File(name));

    public static Texture? ReadPreview(string name) => ReadFile(PreviewFile(name));

    /// <summary>The files are made and written beside the running game.</summary>
    public static void Write(string name, Texture painting)
    {
        var preview = new Texture(painting.Width / PreviewPart, painting.Height / PreviewPart, PixelKind.Target);
        Drawing.Copy(painting, preview);
        Folders.WriteLater(File(name), Copy(painting).ToPng);
        Folders.WriteLater(PreviewFile(name), Copy(preview).ToPng);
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

    // Only this thread may read what the drawing context has drawn.
    private static Texture Copy(Texture drawn)
    {
        var copy = new Texture(drawn.Width, drawn.Height);
        drawn.Pixels.CopyTo(copy.Pixels);
        return copy;
    }
}
