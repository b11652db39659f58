namespace Utils.UI.UITimer;

/// <summary>Answers to the start and the end of a timer.</summary>
public abstract class UITimerProgressView : Component
{
    [FromScene] private UITimerProgress timerProgress;

    protected override void OnCreated()
    {
        timerProgress.onStart += (_, _) => Begin();
        timerProgress.onFinish += (_, _) => End();
    }

    protected abstract void Begin();

    protected abstract void End();
}

public sealed class UITimerProgressAnimator : UITimerProgressView
{
    [FromScene] private Animator animator;
    [FromScene] private string startTrigger = "start";
    [FromScene] private string finishTrigger = "finish";

    protected override void Begin() => animator.Trigger(startTrigger);

    protected override void End() => animator.Trigger(finishTrigger);
}

public sealed class UITimerProgressTweenBlendSprite : UITimerProgressView
{
    [FromScene] private Picture sprite;
    [FromScene] private float duration = 0.1f;

    protected override void OnCreated()
    {
        base.OnCreated();
        sprite.Color = sprite.Color.With(0);
    }

    protected override void Begin() => Tween.Fade(sprite, 1, duration);

    protected override void End() => Tween.Fade(sprite, 0, duration);
}

public sealed class UITimerProgressTweenScale : UITimerProgressView
{
    [FromScene] private SceneObject transformItem;
    [FromScene] private float duration = 0.1f;
    private Vector3 _scale;

    protected override void OnCreated()
    {
        base.OnCreated();
        _scale = Object.LocalScale;
        transformItem.LocalScale = Vector3.Zero;
    }

    protected override void Begin() => Tween.Scale(transformItem, _scale, duration);

    protected override void End() => Tween.Scale(transformItem, Vector3.Zero, duration);
}
