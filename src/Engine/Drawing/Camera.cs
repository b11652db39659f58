namespace Engine;

/// <summary>Looks along its object's z. A flat one that nobody gave a height fits the usual view into every window.</summary>
public class Camera : Component
{
    /// <summary>Of the usual view, which is never smaller.</summary>
    private const float UsualWidth = 1920 / Pictures.DrawingUnit, UsualHeight = 1080 / Pictures.DrawingUnit;

    internal const string MainTag = "MainCamera";

    private static readonly List<Camera> s_live = [];

    private readonly Plane[] _frustum = new Plane[6];
    private readonly DrawOrder _order = new();
    private float? _halfHeight;
    private Texture? _layer, _changed;

    /// <summary>Its picture is drawn and may be changed as a whole: whoever listens draws the first texture into the second, with Drawing.Copy for instance.</summary>
    public event Action<Texture, Texture>? Drawn;

    /// <summary>The first active one tagged MainCamera.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in s_live)
                if (camera.Object.Tag == MainTag)
                    return camera;
            // While a scene wakes, it isn't live yet.
            return Scenes.Tagged<Camera>(MainTag);
        }
    }

    /// <summary>Shows all depths in the same size.</summary>
    public bool Flat { get; set; } = true;

    /// <summary>Half of the height that a flat camera sees, in units.</summary>
    public float HalfHeight
    {
        get => _halfHeight ?? MathF.Max(UsualHeight, UsualWidth / Aspect) / 2;
        set => _halfHeight = value;
    }

    /// <summary>Between the upper and lower edge of what it sees, in degrees; for cameras that aren't flat.</summary>
    public float Angle { get; set; } = 40;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 1000;

    /// <summary>Width for each height.</summary>
    public float Aspect => Size.X / Size.Y;

    /// <summary>Higher ones draw later.</summary>
    public int Order { get; set; }

    /// <summary>Layer bits.</summary>
    public int Sees { get; set => SceneObject.ChangeTree(ref field, value); } = -1;

    /// <summary>None: draws over what is there.</summary>
    public Color? Background { get; set; }

    /// <summary>None: the window.</summary>
    public Texture? Target { get; set; }

    /// <summary>Stands in for those of all materials.</summary>
    public string? Shader
    {
        get;
        set
        {
            field = value;
            Gpu.Looks++;
        }
    }

    /// <summary>From inside to the left, right, bottom, top, near and far end of what it sees.</summary>
    public ReadOnlySpan<Plane> Frustum
    {
        get
        {
            Calc.Frustum(ToClip, _frustum);
            return _frustum;
        }
    }

    /// <summary>From the world to -1..1 across what it sees.</summary>
    public Matrix4x4 ToClip
    {
        get
        {
            // Without the object's scale: a camera in a scaled parent sees the same.
            var toView = Matrix4x4.CreateTranslation(-Object.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Object.Rotation));
            var lens = new Matrix4x4();
            if (Flat)
            {
                (lens.M11, lens.M22, lens.M33, lens.M44) = (1 / (HalfHeight * Aspect), 1 / HalfHeight, 2 / (Far - Near), 1);
                lens.M43 = -(Far + Near) / (Far - Near);
            }
            else
            {
                float height = 1 / MathF.Tan(Angle * MathF.PI / 360);
                (lens.M11, lens.M22, lens.M33, lens.M34) = (height / Aspect, height, (Far + Near) / (Far - Near), 1);
                lens.M43 = -2 * Far * Near / (Far - Near);
            }
            return toView * lens;
        }
    }

    /// <summary>Pixels a unit of the usual view.</summary>
    internal static float UsualScale => MathF.Min(Screen.Width / UsualWidth, Screen.Height / UsualHeight);

    internal static List<Camera> Live => s_live;

    internal bool HasEffects => Drawn != null;

    /// <summary>A texture as large as what it draws into, for what can't be drawn there at once.</summary>
    internal Texture Layer => Sized(ref _layer);

    internal Vector3 Forward => Object.Forward;

    /// <summary>Pixels a unit at this place.</summary>
    internal float PixelsPerUnitAt(Vector3 place)
    {
        if (Flat)
            return Size.Y / (2 * HalfHeight);
        float depth = MathF.Max(Near, Vector3.Dot(place - Object.Position, Forward));
        return Size.Y / (2 * MathF.Tan(Angle * MathF.PI / 360) * depth);
    }

    /// <summary>Not what it flies past: that would need endlessly many pixels, though nobody sees it.</summary>
    internal bool MaySee(Vector3 place, float radius)
    {
        if (Flat)
            return true;
        var away = place - Object.Position;
        float depth = Vector3.Dot(away, Forward), slope = MathF.Tan(Angle * MathF.PI / 360) * MathF.Sqrt(1 + Aspect * Aspect);
        return depth + radius > Near && (away - Forward * depth).Length() - radius < MathF.Max(0, depth + radius) * slope;
    }

    private Vector2 Size => Target is { } target ? new Vector2(target.Width, target.Height) : new Vector2(Screen.Width, Screen.Height);

    /// <summary>The one on whose picture in the window a place can be seen.</summary>
    public static Camera? Showing(Vector3 place)
    {
        foreach (var camera in s_live)
            if (camera.Target == null && camera.ToView(place) is { X: >= 0 and <= 1, Y: >= 0 and <= 1 })
                return camera;
        return null;
    }

    /// <summary>From pixels, whose zero is the lower left corner.</summary>
    public Ray ScreenRay(Vector2 pixel) => ViewRay(pixel / Size);

    /// <summary>From 0..1 across what it sees.</summary>
    public Ray ViewRay(Vector2 view)
    {
        float x = (view.X * 2 - 1) * Aspect, y = view.Y * 2 - 1;
        var rotation = Object.Rotation;
        if (Flat)
            return new Ray(Object.Position + Vector3.Transform(new Vector3(x * HalfHeight, y * HalfHeight, Near), rotation), Vector3.Transform(Vector3.UnitZ, rotation));
        float slope = MathF.Tan(Angle * MathF.PI / 360);
        var direction = new Vector3(x * slope, y * slope, 1);
        return new Ray(Object.Position + Vector3.Transform(direction * Near, rotation), Vector3.Normalize(Vector3.Transform(direction, rotation)));
    }

    /// <summary>Pixels; z is the depth.</summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var view = ToView(world);
        return new Vector3(view.X * Size.X, view.Y * Size.Y, view.Z);
    }

    /// <summary>0..1 across what it sees; z is the depth.</summary>
    public Vector3 ToView(Vector3 world)
    {
        var clip = Vector4.Transform(new Vector4(world, 1), ToClip);
        float depth = Vector3.Dot(world - Object.Position, Forward);
        return new Vector3(clip.X / clip.W / 2 + 0.5f, clip.Y / clip.W / 2 + 0.5f, depth);
    }

    /// <summary>The place in the world at a pixel and, as z, a depth.</summary>
    public Vector3 ToWorld(Vector3 screen)
    {
        var ray = ScreenRay(new Vector2(screen.X, screen.Y));
        return ray.At((screen.Z - Near) / Vector3.Dot(ray.Direction, Forward));
    }

    /// <summary>Once, now, also while it is disabled. A shader stands in for those of all materials.</summary>
    public void Draw(string? shader = null) => Drawing.Draw(this, _order, shader);

    internal void Collect(Painter painter) => Drawing.Collect(this, _order, painter);

    /// <summary>Tells listeners that it is about to draw, and draws nothing.</summary>
    internal void Announce()
    {
        _order.Update(this);
        _order.Announce(this);
    }

    /// <summary>Lets all listeners change its picture, one after the other, and gives what came out.</summary>
    internal Texture Change(Texture picture)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Drawn))
        {
            var changed = Sized(ref ReferenceEquals(picture, _changed) ? ref _layer : ref _changed);
            try
            {
                listener(picture, changed);
                picture = changed;
            }
            catch (Exception error)
            {
                Log.Error(error, this);
            }
        }
        return picture;
    }

    private Texture Sized(ref Texture? layer)
    {
        var (width, height) = ((int)Size.X, (int)Size.Y);
        if (layer?.Width != width || layer.Height != height)
            layer = new Texture(width, height, PixelKind.Target);
        return layer;
    }

    internal override void Enter() => s_live.Add(this);

    internal override void Leave() => s_live.Remove(this);

    internal static void Reset() => s_live.Clear();
}
