namespace Velko.AnimationSystem;

public sealed class HideScaleAnimation : AnimationElement
{
    [FromScene] private SceneObject rootTransform;
    [FromScene] private Vector3 finishScale = Vector3.Zero;

    public override Tween Animate() => Tween.Line()
        .Then(Tween.Scale(rootTransform, finishScale, duration).By(ease))
        .Call(() => rootTransform.Active = false);
}
