namespace Velko.AnimationSystem;

public sealed class ShowScaleAnimation : AnimationElement
{
    [FromScene] private SceneObject rootTransform;
    [FromScene] private Vector3 startScale = Vector3.Zero;
    [FromScene] private Vector3 finishScale = Vector3.One;

    public override Tween Animate() => Tween.Line()
        .Call(() =>
        {
            rootTransform.LocalScale = startScale;
            rootTransform.Active = true;
        })
        .Then(Tween.Scale(rootTransform, finishScale, duration).By(ease));
}
