/*
 * Turns finger and mouse gestures, given in pixels from the lower left, into SDL events and pushes
 * them onto SDL's queue. Down and Move store a finger's place before they push; Up and Cancel push
 * once more from the stored place and then forget it. So a finger needs a Down or Move before it
 * can be lifted, cancelled or asked for its place.
 */
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The robot's fingers, as the window sees them.</summary>
internal static unsafe class Fingers
{
    /// <summary>The mouse counts as this finger. It may also move while it isn't down, and a cancelled one has left the window.</summary>
    public const int Mouse = -1;

    private static readonly Dictionary<int, Vector2> s_down = [];

    public static Vector2 Place(int finger) => s_down.TryGetValue(finger, out var place) ? place : throw new RobotException($"finger {finger} isn't down");

    public static void Down(int finger, Vector2 pixels) => Push(SDL_EventType.SDL_EVENT_FINGER_DOWN, finger, s_down[finger] = pixels);

    public static void Move(int finger, Vector2 pixels) => Push(SDL_EventType.SDL_EVENT_FINGER_MOTION, finger, s_down[finger] = pixels);

    public static void Up(int finger) => End(SDL_EventType.SDL_EVENT_FINGER_UP, finger);

    /// <summary>The system takes the touch away.</summary>
    public static void Cancel(int finger) => End(SDL_EventType.SDL_EVENT_FINGER_CANCELED, finger);

    public static void Reset() => s_down.Clear();

    private static void End(SDL_EventType type, int finger)
    {
        // Place throws for a finger without a stored place, so nothing is pushed then. It must be
        // read before the entry goes.
        Push(type, finger, Place(finger));
        s_down.Remove(finger);
    }

    private static void Push(SDL_EventType type, int finger, Vector2 pixels)
    {
        // Mouse places count from the top in window units: at height 1080 and density 2, pixel Y
        // 270 becomes (1080 - 270) / 2 = 405. Touches go as shares of the window, here 1 - 270 /
        // 1080 = 0.75.
        SDL_Event touch = finger == Mouse ? OfMouse(type, new Vector2(pixels.X, Screen.Height - pixels.Y) / Screen.Density) : default;
        if (finger != Mouse)
            touch.tfinger = new SDL_TouchFingerEvent
            {
                type = type,
                touchID = (SDL_TouchID)1,
                fingerID = (SDL_FingerID)(finger + 1),
                x = pixels.X / Screen.Width,
                y = 1 - pixels.Y / Screen.Height,
                pressure = 1,
                windowID = Window.Id,
            };
        // SDL copies the event into its queue, so the address of a local is enough.
        SDL_PushEvent(&touch);
    }

    /// <summary>
    /// A cancel takes the last arm, which has no use for the place.
    /// </summary>
    private static SDL_Event OfMouse(SDL_EventType type, Vector2 place) => type switch
    {
        SDL_EventType.SDL_EVENT_FINGER_MOTION =>
            new SDL_Event { motion = new SDL_MouseMotionEvent { type = SDL_EventType.SDL_EVENT_MOUSE_MOTION, x = place.X, y = place.Y } },
        SDL_EventType.SDL_EVENT_FINGER_DOWN => Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, place),
        SDL_EventType.SDL_EVENT_FINGER_UP => Button(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, place),
        _ => new SDL_Event { window = new SDL_WindowEvent { type = SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE } },
    };

    private static SDL_Event Button(SDL_EventType type, Vector2 place) =>
        new() { button = new SDL_MouseButtonEvent { type = type, button = (byte)SDLButton.SDL_BUTTON_LEFT, x = place.X, y = place.Y } };
}
