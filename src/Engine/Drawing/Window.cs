using System.Diagnostics;
using SDL;
using Silk.NET.OpenGL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>The program's one window with its drawing context. Without a display it is an unseen one that draws all the same.</summary>
internal static unsafe class Window
{
    private static SDL_Window* s_window;
    private static long s_due;
    private static bool s_isVisible;
    private static (int Width, int Height) s_unseenMost;

    public static int Width => Gpu.WindowSize.Width;

    public static int Height => Gpu.WindowSize.Height;

    public static float Density => s_window == null ? 1 : SDL_GetWindowPixelDensity(s_window);

    public static SDL_WindowID Id => SDL_GetWindowID(s_window);

    public static Rect Safe
    {
        get
        {
            SDL_Rect safe;
            if (s_window == null || !SDL_GetWindowSafeArea(s_window, &safe) || safe.w <= 0)
                return new Rect(0, 0, Width, Height);
            float density = Density;
            return new Rect(safe.x * density, Height - (safe.y + safe.h) * density, safe.w * density, safe.h * density);
        }
    }

    /// <summary>Key presses come as text, and a screen keyboard opens where there is one.</summary>
    public static bool Types
    {
        set
        {
            if (s_window == null || value == SDL_TextInputActive(s_window))
                return;
            if (value)
                SDL_StartTextInput(s_window);
            else
                SDL_StopTextInput(s_window);
        }
    }

    /// <summary>The system doesn't darken the screen.</summary>
    public static bool IsKeptAwake
    {
        set
        {
            if (value != SDL_ScreenSaverEnabled())
                return;
            if (value)
                SDL_DisableScreenSaver();
            else
                SDL_EnableScreenSaver();
        }
    }

    /// <summary>Opens the window, or gives the open one this size: a new context would have to build all textures again.</summary>
    public static void Open(bool visible, bool full = false, int width = 1280, int height = 720)
    {
        // An unseen window can shrink, but never grow beyond its first size.
        if (s_window != null && (visible != s_isVisible || (!visible && (width > s_unseenMost.Width || height > s_unseenMost.Height))))
            Close();
        if (s_window != null)
        {
            Resize(width, height);
            return;
        }
        (s_isVisible, s_unseenMost) = (visible, (width, height));
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        if (!visible)
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new PlatformNotSupportedException($"No screen to draw on: {SDL_GetError()}");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        // Without depth, drawing by software leaves out what opaque scenery covers: a third faster.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 0);
        var flags = SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (full)
        {
            flags |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
            // As big as the screen from the start: there may be no window manager that enlarges it.
            SDL_Rect screen;
            if (SDL_GetDisplayBounds(SDL_GetPrimaryDisplay(), &screen))
                (width, height) = (screen.w, screen.h);
        }
        s_window = SDL_CreateWindow("Quarn", width, height, flags);
        if (s_window == null || SDL_GL_CreateContext(s_window) == null)
        {
            string error = $"No window with OpenGL 3.3: {SDL_GetError()}";
            SDL_DestroyWindow(s_window);
            s_window = null;
            throw new PlatformNotSupportedException(error);
        }
        if (visible)
            ShowIcon();
        // Fills the screen at once, not only when the first scene has been read: until then it would be a black window with a frame.
        // Not under X11, where it has its size already: without a window manager this would wait for a tenth of a second.
        if (SDL_GetCurrentVideoDriver() == "x11")
            SDL_PumpEvents();
        else
            SDL_SyncWindow(s_window);
        SDL_GL_SetSwapInterval(visible ? 1 : 0);
        Gpu.Gl = GL.GetApi(name => SDL_GL_GetProcAddress(name));
        Measure();
    }

    /// <summary>A message of the system's own, for when there is no window to draw one in.</summary>
    public static void Say(string text) => SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, "Quarn", text, null);

    public static void ComeForward()
    {
        // Restored, an enlarged one would shrink.
        if ((SDL_GetWindowFlags(s_window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0)
            SDL_RestoreWindow(s_window);
        // Otherwise Windows lets only the program come forward that has the keyboard.
        SDL_SetHint(SDL_HINT_FORCE_RAISEWINDOW, "1");
        SDL_RaiseWindow(s_window);
    }

    public static void Resize(int width, int height)
    {
        SDL_SetWindowSize(s_window, width, height);
        SDL_SyncWindow(s_window);
        Measure();
    }

    /// <summary>The next event, if there is one.</summary>
    public static bool Read(out SDL_Event next)
    {
        fixed (SDL_Event* place = &next)
            if (!SDL_PollEvent(place))
                return false;
        if (next.Type == SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED)
            Measure();
        return true;
    }

    /// <summary>Shows what was drawn and waits until the next frame is due.</summary>
    public static void Swap(int frameRate)
    {
        if (!Drawing.IsSeen)
            return;
        if (Drawing.Changed > 0)
            SDL_GL_SwapWindow(s_window);
        if (!s_isVisible)
        {
            // Nothing else waits for an unseen picture: frames would pile up.
            Gpu.Gl.Finish();
            return;
        }
        long now = Stopwatch.GetTimestamp(), frame = Stopwatch.Frequency / Math.Max(1, frameRate);
        // A little early, so that a screen of the same rate sets the beat.
        long wait = s_due - now - Stopwatch.Frequency / 2000;
        if (wait > 0)
            SDL_DelayPrecise((ulong)(wait * (1e9 / Stopwatch.Frequency)));
        s_due = Math.Max(s_due + frame, now);
    }

    /// <summary>Writes the present picture into a PNG file.</summary>
    public static void ReadPicture(string file)
    {
        // Once more: after a swap nothing is left to read.
        bool isSeen = Drawing.IsSeen;
        Drawing.IsSeen = true;
        Drawing.Refresh();
        Drawing.Frame();
        Drawing.IsSeen = isSeen;
        using var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Opaque));
        byte[] row = new byte[Width * 4];
        for (int y = 0; y < Height; y++)
        {
            Gpu.Gl.ReadPixels<byte>(0, Height - 1 - y, (uint)Width, 1, PixelFormat.Rgba, PixelType.UnsignedByte, row);
            row.CopyTo(new Span<byte>((byte*)bitmap.GetPixels() + y * bitmap.RowBytes, row.Length));
        }
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create(file);
        bitmap.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    public static void Close()
    {
        if (s_window == null)
            return;
        SDL_DestroyWindow(s_window);
        s_window = null;
        Drawing.Forget();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    // Windows takes it from the program's file, in every size.
    private static void ShowIcon()
    {
        if (OperatingSystem.IsWindows())
            return;
        var icon = SDL_LoadPNG(Path.Combine(AppContext.BaseDirectory, "art", "icon.png"));
        SDL_SetWindowIcon(s_window, icon);
        SDL_DestroySurface(icon);
    }

    private static void Measure()
    {
        Drawing.Refresh();
        int width, height;
        SDL_GetWindowSizeInPixels(s_window, &width, &height);
        Gpu.WindowSize = (Math.Max(1, width), Math.Max(1, height));
    }
}
