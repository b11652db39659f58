/*
 * Declares Host, Robot and Overlay with no work behind them: Host.Start throws
 * NotImplementedException, and the other methods return at once, so Until never calls its
 * condition.
 */
namespace Engine;

public class Host : IDisposable
{
    public static Host Start(string scene, bool window = true, string? saves = null, string? language = null) => throw new NotImplementedException();
    public void Run() { }
    public void Frame(float seconds = 1 / 60f) { }
    public void Dispose() { }
}

public static class Robot
{
    public static void Tap(string name) { }
    public static void Drag(string name, string onto) { }
    public static void Wait(float seconds) { }
    public static void Until(Func<bool> done, float most = 30) { }
    public static void Shoot(string file) { }
}

public class Overlay : Component { }
