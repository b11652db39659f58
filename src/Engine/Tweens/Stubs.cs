/*
 * Declares the calls of Tween and the Pose enum without any animation behind them. Whatever has to
 * return a value throws NotImplementedException: the static makers, the chaining methods and the
 * property getters. What returns nothing does nothing, so Play, Pause, Kill and Finish can be
 * called without effect.
 */
namespace Engine;

public class Tween
{
    /// <summary>
    /// Throws at the call itself, before get or set is ever used. The makers below do the same and
    /// leave the object they are given untouched.
    /// </summary>
    public static Tween Float(Func<float> get, Action<float> set, float to, float seconds) => throw new NotImplementedException();
    public static Tween Vector(Func<Vector3> get, Action<Vector3> set, Vector3 to, float seconds) => throw new NotImplementedException();
    public static Tween Move(SceneObject it, Vector3 to, float seconds, bool local = false) => throw new NotImplementedException();
    public static Tween Jump(SceneObject it, Vector3 to, float height, float seconds, int jumps = 1, bool local = false) => throw new NotImplementedException();
    public static Tween Turn(SceneObject it, Vector3 degrees, float seconds, bool local = false, bool shortest = true) => throw new NotImplementedException();
    public static Tween Scale(SceneObject it, Vector3 to, float seconds) => throw new NotImplementedException();
    public static Tween Path(SceneObject it, Vector3[] points, float seconds, bool turn = false) => throw new NotImplementedException();
    public static Tween Tint(IColored it, Color to, float seconds) => throw new NotImplementedException();
    public static Tween Fade(IColored it, float to, float seconds) => throw new NotImplementedException();
    public static Tween Punch(SceneObject it, Pose what, Vector3 by, float seconds, int swings = 10, float elasticity = 1) => throw new NotImplementedException();
    public static Tween Shake(SceneObject it, Pose what, Vector3 by, float seconds, int swings = 10, float wildness = 90, bool fade = true) => throw new NotImplementedException();
    public static Tween Line() => throw new NotImplementedException();
    /// <summary>
    /// The return type allows calls in a chain, but the first link already throws, so a later one
    /// isn't reached.
    /// </summary>
    public Tween Then(Tween next) => throw new NotImplementedException();
    public Tween With(Tween beside) => throw new NotImplementedException();
    public Tween At(float seconds, Tween next) => throw new NotImplementedException();
    public Tween Wait(float seconds) => throw new NotImplementedException();
    public Tween Call(Action action) => throw new NotImplementedException();
    public Tween By(Ease ease) => throw new NotImplementedException();
    public Tween After(float seconds) => throw new NotImplementedException();
    public Tween Repeat(int times = -1, bool back = false) => throw new NotImplementedException();
    public Tween Unscaled() => throw new NotImplementedException();
    public Tween Relative() => throw new NotImplementedException();
    public Tween Whole() => throw new NotImplementedException();
    /// <summary>
    /// Setting is accepted and the value dropped; reading throws, even right after setting.
    /// </summary>
    public object? Id { get => throw new NotImplementedException(); set { } }
    public object? Target { get => throw new NotImplementedException(); }
    public bool IsPlaying { get => throw new NotImplementedException(); }
    public void Play() { }
    public void Pause() { }
    public void Kill() { }
    public void Finish() { }
    /// <summary>
    /// The empty accessors keep no handler, so nothing added here or to the two events below is
    /// ever called.
    /// </summary>
    public event Action? Completed { add { } remove { } }
    public event Action? Killed { add { } remove { } }
    public event Action? Updated { add { } remove { } }
    /// <summary>
    /// Null is allowed by the signature. Nothing is looked up, so no tween is stopped or completed.
    /// </summary>
    public static void Kill(object? idOrTarget) { }
    public static void Finish(object? idOrTarget) { }
}

/// <summary>
/// Chooses which part of the object Punch and Shake are told to move.
/// </summary>
public enum Pose { Position, Rotation, Scale }
