/*
 * Declares types of the Engine namespace by signature, which is enough to compile against. Methods
 * and getters with a result throw NotImplementedException, while void methods, setters and event
 * accessors do nothing. What the compiler generates for the record structs does work, such as
 * their constructors, positional properties and equality. Constants and default arguments are
 * copied into the calling code when it is compiled, so they must agree with the engine that code
 * runs on.
 */
using System.Diagnostics.CodeAnalysis;

namespace Engine;

public abstract class EngineObject
{
    public int Serial { get => throw new NotImplementedException(); }
    /// <summary>
    /// Comparing an EngineObject with null by == lands here and throws; the pattern "is null"
    /// doesn't call it.
    /// </summary>
    public static bool operator ==(EngineObject? a, EngineObject? b) => throw new NotImplementedException();
    public static bool operator !=(EngineObject? a, EngineObject? b) => throw new NotImplementedException();
    public override bool Equals(object? other) => throw new NotImplementedException();
    /// <summary>
    /// Sets and dictionaries ask for this on insertion, so an EngineObject can't serve as a key
    /// here.
    /// </summary>
    public override int GetHashCode() => throw new NotImplementedException();
}

public static class Life
{
    /// <summary>
    /// The attribute lets the compiler treat the argument as not null wherever the answer was true.
    /// </summary>
    public static bool Exists([NotNullWhen(true)] this object? it) => throw new NotImplementedException();
}

public static class Clock
{
    /// <summary>
    /// Callers carry the number itself, 50 steps to a second, and see a change only when compiled
    /// again.
    /// </summary>
    public const float Step = 0.02f;
    /// <summary>
    /// Plain assignment is accepted and forgotten, but a compound one such as *= reads first and
    /// throws.
    /// </summary>
    public static float Scale { get => throw new NotImplementedException(); set { } }
    public static int Frame { get => throw new NotImplementedException(); }
    public static float Delta { get => throw new NotImplementedException(); }
    public static float RealDelta { get => throw new NotImplementedException(); }
    public static float Now { get => throw new NotImplementedException(); }
    public static double RealNow { get => throw new NotImplementedException(); }
    public static float SceneNow { get => throw new NotImplementedException(); }
}

public static class Loop
{
    /// <summary>
    /// The work is dropped, not queued, so whatever waits for its effect waits for ever.
    /// </summary>
    public static void Post(Action work) { }
    public static int FrameRate { get => throw new NotImplementedException(); set { } }
    public static bool KeepAwake { get => throw new NotImplementedException(); set { } }
    public static void Quit() { }
    /// <summary>
    /// Written-out accessors leave no backing field: handlers are not kept and are never called.
    /// </summary>
    public static event Action? Quitting { add { } remove { } }
}

public static class Log
{
    public static void Info(string text, object? about = null) { }
    public static void Warning(string text, object? about = null) { }
    public static void Error(string text, object? about = null) { }
    /// <summary>
    /// Chosen by the static type of the first argument; a bare null would fit both overloads and
    /// doesn't compile.
    /// </summary>
    public static void Error(Exception error, object? about = null) { }
    public static event Action<string>? Failed { add { } remove { } }
}

public class Operation
{
    public bool IsDone { get => throw new NotImplementedException(); }
    public float Progress { get => throw new NotImplementedException(); }
    public Exception? Error { get => throw new NotImplementedException(); }
    public void Finish() { }
    public event Action<Operation>? Completed { add { } remove { } }
}

/// <summary>
/// A type of its own beside Operation, yet it can be passed wherever an Operation is wanted.
/// </summary>
public class Operation<T> : Operation
{
    /// <summary>
    /// For a value type, T? without a constraint is T itself: an Operation of int has an int here,
    /// not a nullable one.
    /// </summary>
    public T? Result { get => throw new NotImplementedException(); }
    public void Release() { }
}

public static class Dice
{
    public static int Seed { get => throw new NotImplementedException(); set { } }
    public static float Float(float min, float max) => throw new NotImplementedException();
    public static int Int(int min, int end) => throw new NotImplementedException();
    public static Vector2 InCircle() => throw new NotImplementedException();
    public static Vector3 InBall() => throw new NotImplementedException();
    public static float Noise(float x, float y) => throw new NotImplementedException();
}

public static class Calc
{
    public static Vector3 Normal(Vector3 v) => throw new NotImplementedException();
    public static bool Same(Vector3 a, Vector3 b) => throw new NotImplementedException();
    public static Quaternion FromAngles(Vector3 degrees) => throw new NotImplementedException();
    public static Vector3 ToAngles(Quaternion turn) => throw new NotImplementedException();
    public static Quaternion Look(Vector3 forward, Vector3 up) => throw new NotImplementedException();
    public static Quaternion Between(Vector3 from, Vector3 to) => throw new NotImplementedException();
    public static Quaternion Blend(Quaternion a, Quaternion b, float t) => throw new NotImplementedException();
    public static bool Sees(ReadOnlySpan<Plane> frustum, in Bounds box) => throw new NotImplementedException();
}

/// <summary>
/// Opacity is 1 only through the constructor; default(Color) has 0 in all four channels.
/// </summary>
public record struct Color(float R, float G, float B, float A = 1)
{
    public static Color Parse(string text) => throw new NotImplementedException();
    public static Color FromHsv(Vector3 hsv) => throw new NotImplementedException();
    public Vector3 ToHsv() => throw new NotImplementedException();
    public Color With(float alpha) => throw new NotImplementedException();
}

public record struct Rect(float X, float Y, float Width, float Height);

public record struct Bounds(Vector3 Center, Vector3 Size)
{
    public bool Contains(Vector3 point) => throw new NotImplementedException();
    public Bounds With(Vector3 point) => throw new NotImplementedException();
}

public record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => throw new NotImplementedException();
    /// <summary>
    /// Throwing is the one way out that need not set distance first.
    /// </summary>
    public bool Hits(in Plane plane, out float distance) => throw new NotImplementedException();
}

public class Gradient
{
    public Gradient(params (float At, Color Color)[] keys) { }
    public Color At(float t) => throw new NotImplementedException();
}

public class Ease
{
    public Ease(Func<float, float> run) { }
    /// <summary>
    /// Takes tuples, while a lambda goes to the constructor above; no arguments at all means an
    /// empty array here.
    /// </summary>
    public Ease(params (float At, float Value)[] keys) { }
    public float At(float t) => throw new NotImplementedException();
    /// <summary>
    /// The exclamation mark only quiets the compiler. The fields are null, so calling At on one
    /// ends in a NullReferenceException.
    /// </summary>
    public static readonly Ease Linear = null!, Smooth = null!, InQuad = null!, OutQuad = null!, InCubic = null!, OutCubic = null!, InOutCubic = null!, InOutSine = null!, OutBack = null!, OutElastic = null!;
    public static Ease Default { get => throw new NotImplementedException(); set { } }
}

public interface IColored
{
    Color Color { get; set; }
}
