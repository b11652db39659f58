using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The robot's fingers, as the window sees them.</summary>
internal static unsafe class Fingers
{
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
        Push(type, finger, Place(finger));
        s_down.Remove(finger);
    }

    private static void Push(SDL_EventType type, int finger, Vector2 pixels)
    {
        SDL_Event touch = default;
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
        SDL_PushEvent(&touch);
    }
}
