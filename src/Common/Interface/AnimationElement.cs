namespace Velko.AnimationSystem;

/// <summary>How something comes or goes, to be chosen in the scene.</summary>
public abstract class AnimationElement : Component
{
    [FromScene] protected float duration = 1;
    [FromScene] protected Ease ease = Ease.Linear;

    public abstract Tween Animate();
}
