namespace Engine;

public class Texture : Asset
{
    public Texture(int width, int height, PixelKind kind = PixelKind.Rgba, bool mipmaps = false) { }
    public int Width { get => throw new NotImplementedException(); }
    public int Height { get => throw new NotImplementedException(); }
    public bool Smooth { get => throw new NotImplementedException(); set { } }
    public bool Repeat { get => throw new NotImplementedException(); set { } }
    public Span<byte> Pixels { get => throw new NotImplementedException(); }
    public void Upload() { }
    public Color At(float u, float v) => throw new NotImplementedException();
    public bool Decode(ReadOnlySpan<byte> file) => throw new NotImplementedException();
    public byte[] ToPng() => throw new NotImplementedException();
}

public enum PixelKind { Rgba, Argb, Alpha, Target }

public class Sprite : Asset
{
    public Sprite(Texture texture, Rect pixels, Vector2 pivot, float pixelsPerUnit = 100) { }
    public Texture Texture { get => throw new NotImplementedException(); }
    public Rect Pixels { get => throw new NotImplementedException(); }
    public Rect Uv { get => throw new NotImplementedException(); }
    public Vector4 Border { get => throw new NotImplementedException(); }
    public Vector2 Pivot { get => throw new NotImplementedException(); }
}

public class Mesh : Asset
{
    public Vector3[] Points { get => throw new NotImplementedException(); set { } }
    public Vector3[] Normals { get => throw new NotImplementedException(); set { } }
    public Color[] Colors { get => throw new NotImplementedException(); set { } }
    public Vector2[] Uv { get => throw new NotImplementedException(); set { } }
    public Vector2[] Uv2 { get => throw new NotImplementedException(); set { } }
    public int[] Triangles { get => throw new NotImplementedException(); set { } }
    public Bounds Bounds { get => throw new NotImplementedException(); }
    public void Changed() { }
}

public class Material : Asset
{
    public Material(string shader) { }
    public string Shader { get => throw new NotImplementedException(); set { } }
    public Material Copy() => throw new NotImplementedException();
    public bool Has(string name) => throw new NotImplementedException();
    public T Get<T>(string name) => throw new NotImplementedException();
    public void Set(string name, float value) { }
    public void Set(string name, Vector4 value) { }
    public void Set(string name, Color value) { }
    public void Set(string name, Matrix4x4 value) { }
    public void Set(string name, Texture? value) { }
}

public class Package : Asset
{
    public static Operation<Package> Open(string file) => throw new NotImplementedException();
    public static IReadOnlyList<Package> Opened { get => throw new NotImplementedException(); }
    public Operation<T> Load<T>(string name) => throw new NotImplementedException();
    public void Close() { }
}
