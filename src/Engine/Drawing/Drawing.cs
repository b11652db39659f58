using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Draws the cameras' views, and keeps what all shaders share.</summary>
public static class Drawing
{
    private static readonly Dictionary<string, Material.Value> s_shared = [];
    private static readonly List<Camera> s_cameras = [];
    internal static KeptView View => s_view;

    private static KeptView s_view = new();
    private static Painter? s_painter;

    /// <summary>The part of the window that the last frame has changed, from 0 to 1.</summary>
    internal static float Changed => s_view.Changed;

    /// <summary>Off where nobody looks, as in most tests. Pictures of the window and of camera targets are drawn all the same.</summary>
    public static bool IsSeen { get; internal set; } = true;

    /// <summary>Light from everywhere; `_Ambient` in shaders.</summary>
    public static Color Ambient
    {
        get;
        set
        {
            field = value;
            Set("_Ambient", new Vector4(value.R, value.G, value.B, value.A));
        }
    }

    /// <summary>`_Fog` in shaders.</summary>
    public static Color Fog
    {
        get;
        set
        {
            field = value;
            Set("_Fog", new Vector4(value.R, value.G, value.B, value.A));
        }
    }

    /// <summary>A value for all shaders that know the name.</summary>
    public static void Set(string name, Vector4 value) =>
        Set(name, new Material.Value(4, new Matrix4x4 { M11 = value.X, M12 = value.Y, M13 = value.Z, M14 = value.W }, null));

    public static void Set(string name, float value) => Set(name, new Material.Value(1, new Matrix4x4 { M11 = value }, null));

    public static void Set(string name, Matrix4x4 value) => Set(name, new Material.Value(16, value, null));

    public static void Set(string name, Texture? value) => Set(name, new Material.Value(0, default, value));

    /// <summary>
    /// Puts the whole of one texture in place of another of the kind Target, stretched to its size.
    /// The shader of a material may change it on the way: it finds it as `_MainTex`.
    /// </summary>
    public static void Copy(Texture from, Texture to, Material? through = null)
    {
        if (to.Kind != PixelKind.Target)
            throw new ArgumentException($"Nothing can be drawn into a texture of the kind {to.Kind}");
        (s_painter ??= new Painter()).Show(from, to, through, blends: false);
        Gpu.MarkDrawn(to);
    }

    /// <summary>The next frame is drawn as a whole: the window may have lost its picture.</summary>
    internal static void Refresh() => s_view.Forget();

    /// <summary>Returns how many texture units it took.</summary>
    internal static int SetShared(Shader shader)
    {
        int unit = 0;
        foreach (var (name, value) in s_shared)
            Painter.Set(Gpu.Gl, shader.Place(name), name, value, ref unit);
        return unit;
    }

    /// <summary>All cameras, the lowest order first.</summary>
    internal static void Frame()
    {
        Gpu.Calls = 0;
        Gpu.Tidy();
        s_cameras.Clear();
        foreach (var camera in Camera.Live)
        {
            // Equal orders stay in the order of their coming.
            int place = s_cameras.Count;
            while (place > 0 && s_cameras[place - 1].Order > camera.Order)
                place--;
            s_cameras.Insert(place, camera);
        }
        s_view.Begin();
        foreach (var camera in s_cameras)
        {
            if (camera.Target is not null)
                camera.Draw();
            else if (IsSeen)
                s_view.Add(camera);
            else
                camera.Announce();
        }
        if (IsSeen)
            s_view.Show();
    }

    internal static void Draw(Camera camera, DrawOrder order, string? shader)
    {
        var painter = s_painter ??= new Painter();
        Collect(camera, order, painter);
        Finish(camera, painter, camera.Target, shader);
        painter.Clear();
        if (camera.Target is { } target)
            Gpu.MarkDrawn(target);
        else
            Gpu.Looks++;
    }

    /// <summary>Finds what a camera sees, and makes the pixels that are missing.</summary>
    internal static void Collect(Camera camera, DrawOrder order, Painter painter)
    {
        order.Update(camera);
        order.Announce(camera);
        if (!Collect(painter, camera, order))
        {
            painter.MakeMissing();
            order.Update(camera);
            Collect(painter, camera, order);
        }
    }

    /// <summary>Draws what was collected.</summary>
    internal static void Finish(Camera camera, Painter painter, Texture? into, string? shader)
    {
        // What will be changed as a whole is drawn on a layer of its own.
        var target = camera.HasEffects ? camera.Layer : into;
        Gpu.Bind(target);
        if (camera.HasEffects || camera.Background is not null)
            Clear(camera.Background ?? new Color(0, 0, 0, 0));
        painter.Finish(target, shader ?? camera.Shader);
        if (camera.HasEffects)
            painter.Show(camera.Change(target!), into, blends: camera.Background is null);
    }

    internal static void Reset()
    {
        s_shared.Clear();
        Camera.Reset();
    }

    /// <summary>The window is closed, and with it all that was made for drawing.</summary>
    internal static void Forget()
    {
        (s_painter, s_view) = (null, new KeptView());
        Shader.Forget();
        Model.Forget();
        Pictures.Forget();
    }

    private static void Set(string name, in Material.Value value)
    {
        if (s_shared.TryGetValue(name, out var old) && old == value)
            return;
        s_shared[name] = value;
        Gpu.Looks++;
    }

    // False when pixels are missing or the order was wrong.
    private static bool Collect(Painter painter, Camera camera, DrawOrder order)
    {
        Drawable? drawn = null;
        while (true)
        {
            try
            {
                return Collect(painter, camera, order, ref drawn);
            }
            catch (Exception error) when (drawn is not null)
            {
                // It would fail in every frame.
                Log.Error(error, drawn);
                drawn.Enabled = false;
                order.Update(camera);
            }
        }
    }

    private static bool Collect(Painter painter, Camera camera, DrawOrder order, ref Drawable? drawn)
    {
        painter.Begin(camera);
        foreach (var (drawable, masks) in order.Entries)
        {
            drawn = drawable;
            if (painter.SetMasks(drawable.Masked, masks))
                drawable.Draw(painter);
        }
        // Places are made when they are asked for: only now it is known whether something has come nearer.
        return order.IsCurrent && !painter.IsIncomplete;
    }

    internal static void Clear(Color color)
    {
        Gpu.Gl.ClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
        Gpu.Gl.Clear(ClearBufferMask.ColorBufferBit);
    }
}
