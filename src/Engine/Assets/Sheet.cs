using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A texture that many sprites and glyphs share, so that neighbours are drawn with one call.</summary>
internal sealed unsafe class Sheet
{
    /// <summary>Those that many things share. Low ones: each scene leaves its last one half empty.</summary>
    public const int SharedWidth = 2048, SharedHeight = 768;
    private const int Gap = 2;

    private readonly List<Row> _rows = [];

    public Sheet(int width, int height)
    {
        (Width, Height) = (width, height);
        var gl = Gpu.Gl;
        Name = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Name);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        foreach (var filter in new[] { TextureParameterName.TextureMinFilter, TextureParameterName.TextureMagFilter })
            gl.TexParameter(TextureTarget.Texture2D, filter, (int)GLEnum.Linear);
        foreach (var edge in new[] { TextureParameterName.TextureWrapS, TextureParameterName.TextureWrapT })
            gl.TexParameter(TextureTarget.Texture2D, edge, (int)GLEnum.ClampToEdge);
    }

    /// <summary>0 when it is deleted.</summary>
    public uint Name { get; private set; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Has room for many things, and not just one of its size.</summary>
    public bool IsShared { get; init; }

    /// <summary>The number of the scene for which it was begun.</summary>
    public int FirstUse { get; init; }

    /// <summary>The number of the last scene that drew from it.</summary>
    public int LastUse { get; set; }

    /// <summary>Finds room in the lowest fitting row.</summary>
    /// <param name="wastes">In one that is much higher as well.</param>
    public bool Reserve(int width, int height, out int x, out int y, bool wastes = false)
    {
        foreach (var row in _rows)
        {
            if (height > row.Height || (height < row.Height * 0.6f && !wastes) || row.Filled + width > Width)
                continue;
            (x, y) = (row.Filled, row.Y);
            row.Filled += width + Gap;
            return true;
        }
        int top = _rows.Count == 0 ? 0 : _rows[^1].Y + _rows[^1].Height + Gap;
        (x, y) = (0, top);
        if (top + height > Height || width > Width)
            return false;
        _rows.Add(new Row(top, height) { Filled = width + Gap });
        return true;
    }

    /// <param name="stride">Pixels from the start of one row to that of the next; 0 for none in between.</param>
    public void Write(int x, int y, int width, int height, nint pixels, int stride = 0)
    {
        var gl = Gpu.Gl;
        gl.BindTexture(TextureTarget.Texture2D, Name);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 4);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, stride);
        gl.TexSubImage2D(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, (void*)pixels);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
    }

    public void Delete()
    {
        Gpu.Gl.DeleteTexture(Name);
        Lose();
    }

    /// <summary>Its window is gone, and so is the texture.</summary>
    public void Lose() => Name = 0;

    private sealed record Row(int Y, int Height)
    {
        public int Filled { get; set; }
    }
}
