namespace Engine;

public class Camera : Component
{
    public static Camera? Main { get => throw new NotImplementedException(); }
    public bool Flat { get => throw new NotImplementedException(); set { } }
    public float HalfHeight { get => throw new NotImplementedException(); set { } }
    public float Angle { get => throw new NotImplementedException(); set { } }
    public float Near { get => throw new NotImplementedException(); set { } }
    public float Far { get => throw new NotImplementedException(); set { } }
    public float Aspect { get => throw new NotImplementedException(); }
    public int Order { get => throw new NotImplementedException(); set { } }
    public int Sees { get => throw new NotImplementedException(); set { } }
    public Color? Background { get => throw new NotImplementedException(); set { } }
    public Texture? Target { get => throw new NotImplementedException(); set { } }
    public Ray ScreenRay(Vector2 pixel) => throw new NotImplementedException();
    public Ray ViewRay(Vector2 view) => throw new NotImplementedException();
    public Vector3 ToScreen(Vector3 world) => throw new NotImplementedException();
    public Vector3 ToView(Vector3 world) => throw new NotImplementedException();
    public Vector3 ToWorld(Vector3 screen) => throw new NotImplementedException();
    public ReadOnlySpan<Plane> Frustum { get => throw new NotImplementedException(); }
    public Matrix4x4 ToClip { get => throw new NotImplementedException(); }
    public void CopyFrom(Camera other) { }
    public void Draw(string? shader = null) { }
    public event Action<Texture, Texture>? Drawn { add { } remove { } }
}

public abstract class Drawable : Component, IColored
{
    public Color Color { get => throw new NotImplementedException(); set { } }
    public int Order { get => throw new NotImplementedException(); set { } }
    public Bounds Bounds { get => throw new NotImplementedException(); }
    public MaskMode Masked { get => throw new NotImplementedException(); set { } }
    public bool Blocks { get => throw new NotImplementedException(); set { } }
    public Material Material { get => throw new NotImplementedException(); set { } }
    public Material[] Materials { get => throw new NotImplementedException(); set { } }
    public Material OwnMaterial { get => throw new NotImplementedException(); }
}

public class Picture : Drawable
{
    public Sprite? Sprite { get => throw new NotImplementedException(); set { } }
    public Vector2 Size { get => throw new NotImplementedException(); set { } }
    public PictureMode Mode { get => throw new NotImplementedException(); set { } }
}

public enum PictureMode { Whole, Sliced, Tiled }

public enum MaskMode { None, Inside, Outside }

public interface IBeforeDraw
{
    void OnDraw(Camera camera);
}

public class Model : Drawable
{
    public Mesh Mesh { get => throw new NotImplementedException(); set { } }
    public Mesh OwnMesh { get => throw new NotImplementedException(); }
    public SceneObject[] Bones { get => throw new NotImplementedException(); set { } }
    public Mesh BakePose() => throw new NotImplementedException();
}

public class Particles : Drawable
{
    public bool IsPlaying { get => throw new NotImplementedException(); }
    public bool Unscaled { get => throw new NotImplementedException(); set { } }
    public void Play() { }
    public void Pause() { }
    public void Stop(bool clear = false) { }
    public void Emit(Vector3 at, Vector3 speed, float size, Color color, float seconds) { }
}

public class Trail : Drawable
{
    public float Width { get => throw new NotImplementedException(); set { } }
    public float Seconds { get => throw new NotImplementedException(); set { } }
    public bool Grows { get => throw new NotImplementedException(); set { } }
    public bool EndsItself { get => throw new NotImplementedException(); set { } }
    public IReadOnlyList<Vector3> Points { get => throw new NotImplementedException(); }
}

public class HexGrid : Component
{
    public float Size { get => throw new NotImplementedException(); set { } }
    public Vector3 ToWorld(int column, int row) => throw new NotImplementedException();
}

public class SortGroup : Component
{
    public int Layer { get => throw new NotImplementedException(); set { } }
    public int Order { get => throw new NotImplementedException(); set { } }
}

public class Mask : Component
{
    public Sprite? Sprite { get => throw new NotImplementedException(); set { } }
}

public static class Drawing
{
    public static Color Ambient { get => throw new NotImplementedException(); set { } }
    public static Color Fog { get => throw new NotImplementedException(); set { } }
    public static void Set(string name, Vector4 value) { }
    public static void Copy(Texture from, Texture to, Material? through = null) { }
}

public static class Screen
{
    public static int Width { get => throw new NotImplementedException(); }
    public static int Height { get => throw new NotImplementedException(); }
    public static Rect Safe { get => throw new NotImplementedException(); }
    public static float Density { get => throw new NotImplementedException(); }
}
