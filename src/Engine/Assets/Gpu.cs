using System.Collections.Concurrent;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The drawing context of the window, for textures, meshes and shaders. All calls come from the main thread.</summary>
internal static class Gpu
{
    private static readonly ConcurrentQueue<(int Context, Action<GL> Delete)> s_left = new();
    private static readonly Dictionary<uint, int> s_drawn = [];
    private static GL? s_gl;

    public static GL Gl
    {
        get => s_gl ?? throw new InvalidOperationException("There is no window to draw in");
        set => (s_gl, Context) = (value, Context + 1);
    }

    public static bool IsOpen => s_gl != null;

    /// <summary>Grows with every new window: what was made for the last one is gone.</summary>
    public static int Context { get; private set; }

    public static (int Width, int Height) WindowSize { get; set; } = (1280, 720);

    /// <summary>Grows when pixels or shared values change under things that stay as they are.</summary>
    public static int Looks { get; set; }

    /// <summary>Something was drawn into this texture: whatever shows it looks different.</summary>
    public static void MarkDrawn(Texture target) => s_drawn[target.Name] = s_drawn.GetValueOrDefault(target.Name) + 1;

    /// <summary>How often something was drawn into the texture of this name.</summary>
    public static int DrawnInto(uint texture) => s_drawn.GetValueOrDefault(texture);

    /// <summary>Counts the calls that draw, for tests, the overlay and the benchmark.</summary>
    public static int Calls { get; set; }

    /// <summary>Draws into the window or a texture from now on.</summary>
    public static void Bind(Texture? target)
    {
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, target?.Buffer ?? 0);
        Gl.Viewport(0, 0, (uint)(target?.Width ?? WindowSize.Width), (uint)(target?.Height ?? WindowSize.Height));
    }

    /// <summary>Copies the picture of a target as large as the window.</summary>
    public static void ShowInWindow(Texture picture)
    {
        uint buffer = picture.Buffer;
        var (width, height) = WindowSize;
        Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, buffer);
        Gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        Gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
        Gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
    }

    /// <summary>For the garbage collector's thread, which may not delete anything of the drawing context itself.</summary>
    /// <param name="context">Of the window for which it was made. With another one it is gone already.</param>
    public static void Leave(int context, Action<GL> delete) => s_left.Enqueue((context, delete));

    public static void Tidy()
    {
        while (s_left.TryDequeue(out var left))
            if (left.Context == Context)
                left.Delete(Gl);
    }
}
