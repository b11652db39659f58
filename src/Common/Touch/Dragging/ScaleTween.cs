/*
 * Builds a line of tweens that scales an object, waits, and scales it to originScale.
 */
namespace Utils.Motions.Core.DragDrop;

/// <summary>Grows or shrinks for a while, and then back.</summary>
public class ScaleTween(SceneObject transform, Vector3 scale, Vector3 originScale)
{
    /// <summary>
    /// Takes the present size as the one to return to, so create it while the object has its normal
    /// size.
    /// </summary>
    public ScaleTween(SceneObject transform, Vector3 scale) : this(transform, scale, transform.LocalScale) { }

    /// <summary>
    /// Duration counts for both ways: 0.2 with a timeout of 1 takes 1.4 in all.
    /// </summary>
    public Tween Do(float duration, float resetTimeout) =>
        Tween.Line().Then(Tween.Scale(transform, scale, duration)).Wait(resetTimeout).Then(Tween.Scale(transform, originScale, duration));
}
