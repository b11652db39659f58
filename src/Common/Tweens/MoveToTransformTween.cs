namespace Utils.Tweens;

/// <summary>Brings one object onto the pose that another has now.</summary>
public class MoveToTransformTween(SceneObject origin, SceneObject target)
{
    public bool enableMove = true;
    public bool enableRotation = true;
    public bool enableScale = true;

    public Tween Do(float duration, Ease ease)
    {
        var line = Tween.Line();
        if (enableMove)
            line.With(Tween.Move(origin, target.Position, duration).By(ease));
        if (enableRotation)
            line.With(Tween.Turn(origin, target.Angles, duration).By(ease));
        if (enableScale)
            line.With(Tween.Scale(origin, target.LocalScale, duration).By(ease));
        return line;
    }
}
