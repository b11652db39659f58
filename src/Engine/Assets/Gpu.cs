using System.Collections.Concurrent;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>The drawing context of the window, for textures, meshes and shaders. All calls come from the main thread.</summary>
internal static class Gpu
{
    private static readonly ConcurrentQueue<uint> s_leftTextures = new();
    private static GL? s_gl;

    public static GL Gl
    {
        get => s_gl ?? throw new InvalidOperationException("There is no window to draw in");
        set => s_gl = value;
    }

    public static bool IsOpen => s_gl != null;

    /// <summary>Counts the calls that draw, for tests, the overlay and the benchmark.</summary>
    public static int Calls { get; set; }

    /// <summary>Textures are left by the garbage collector's thread, which may not delete them itself.</summary>
    public static void Leave(uint texture) => s_leftTextures.Enqueue(texture);

    public static void Tidy()
    {
        while (s_leftTextures.TryDequeue(out uint texture))
            Gl.DeleteTexture(texture);
    }
}
