using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Turns what the system tells the window into pointers, typed text and the program's own state.</summary>
internal static unsafe class WindowEvents
{
    /// <summary>A held arrow key comes about 30 times a second, and scrolls by so many notches each time.</summary>
    private const float HeldKey = 0.2f;

    /// <summary>Whether anything has come since the last frame.</summary>
    public static bool HaveCome { get; private set; }

    public static void Read(Host host)
    {
        HaveCome = false;
        while (Window.Read(out var next))
        {
            HaveCome = true;
            Take(next, host);
        }
        Window.Types = TextInput.Active != null;
        Window.IsKeptAwake = Loop.KeepAwake && !host.IsPaused;
    }

    /// <summary>Sleeps until something happens.</summary>
    public static void Wait(Host host)
    {
        SDL_WaitEventTimeout(null, 100);
        Read(host);
    }

    /// <summary>As if the system had said it.</summary>
    public static void Push(SDL_EventType type)
    {
        SDL_Event next = default;
        next.window = new SDL_WindowEvent { type = type, windowID = Window.Id };
        SDL_PushEvent(&next);
    }

    private static void Take(in SDL_Event next, Host host)
    {
        switch (next.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED or SDL_EventType.SDL_EVENT_TERMINATING:
                Loop.Quit();
                break;
            case SDL_EventType.SDL_EVENT_USER:
                Window.ComeForward();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                host.Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                host.Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Callbacks.Focus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                Pointers.CancelAll();
                Callbacks.Focus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                Pointers.LoseMouse();
                break;
            // Fingers come as fingers; the mouse that some systems make of them would count them twice.
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when next.motion.which != SDL_TOUCH_MOUSEID:
                Pointers.Add(new Touch(TouchKind.Move, Touch.Mouse, FromMouse(next.motion.x, next.motion.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN or SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP
                when next.button.which != SDL_TOUCH_MOUSEID && next.button.Button == SDLButton.SDL_BUTTON_LEFT:
                var kind = next.Type == SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN ? TouchKind.Down : TouchKind.Up;
                Pointers.Add(new Touch(kind, Touch.Mouse, FromMouse(next.button.x, next.button.y)));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointers.Scroll(FromMouse(next.wheel.mouse_x, next.wheel.mouse_y), new Vector2(-next.wheel.x, next.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION or SDL_EventType.SDL_EVENT_FINGER_DOWN or SDL_EventType.SDL_EVENT_FINGER_UP
                or SDL_EventType.SDL_EVENT_FINGER_CANCELED when next.tfinger.touchID != SDL_MOUSE_TOUCHID:
                Pointers.Add(new Touch(KindOf(next.Type), (long)next.tfinger.fingerID, new Vector2(next.tfinger.x, 1 - next.tfinger.y) * new Vector2(Screen.Width, Screen.Height)));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                TextInput.Active?.Type(Marshal.PtrToStringUTF8((nint)next.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(next.key);
                break;
        }
    }

    private static Vector2 FromMouse(float x, float y) => new(x * Screen.Density, Screen.Height - y * Screen.Density);

    private static TouchKind KindOf(SDL_EventType type) => type switch
    {
        SDL_EventType.SDL_EVENT_FINGER_DOWN => TouchKind.Down,
        SDL_EventType.SDL_EVENT_FINGER_UP => TouchKind.Up,
        SDL_EventType.SDL_EVENT_FINGER_CANCELED => TouchKind.Cancel,
        _ => TouchKind.Move,
    };

    private static Vector2? ArrowOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_LEFT => Vector2.UnitX,
        SDL_Keycode.SDLK_RIGHT => -Vector2.UnitX,
        SDL_Keycode.SDLK_UP => Vector2.UnitY,
        SDL_Keycode.SDLK_DOWN => -Vector2.UnitY,
        _ => null,
    };

    private static void Press(SDL_KeyboardEvent key)
    {
        if (!key.repeat && Folders.SourceTree != null)
            PressForDevelopers(key.key);
        if (TextInput.Active is not { } input)
        {
            if (ArrowOf(key.key) is { } arrow)
                Pointers.Scroll(new Vector2(Screen.Width, Screen.Height) / 2, arrow * (key.repeat ? HeldKey : 1));
            else if (!key.repeat && TypingKeyOf(key.key) == TypingKey.Enter)
                Button.Submit();
            return;
        }
        if (key.key == SDL_Keycode.SDLK_V && (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0)
            input.Type(SDL_GetClipboardText() ?? "");
        else if (TypingKeyOf(key.key) is { } typing)
            input.Press(typing);
    }

    private static void PressForDevelopers(SDL_Keycode key)
    {
        if (key == SDL_Keycode.SDLK_F1)
            Overlay.Switch();
        else if (key == SDL_Keycode.SDLK_F5)
            Overlay.Reload();
        else if (TextInput.Active == null && (char)key is >= 'a' and <= 'z' and var letter)
            TestKeys.Press(letter);
    }

    private static TypingKey? TypingKeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_BACKSPACE => TypingKey.Back,
        SDL_Keycode.SDLK_DELETE => TypingKey.Delete,
        SDL_Keycode.SDLK_LEFT => TypingKey.Left,
        SDL_Keycode.SDLK_RIGHT => TypingKey.Right,
        SDL_Keycode.SDLK_HOME => TypingKey.Home,
        SDL_Keycode.SDLK_END => TypingKey.End,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => TypingKey.Enter,
        SDL_Keycode.SDLK_ESCAPE => TypingKey.Escape,
        _ => null,
    };
}
