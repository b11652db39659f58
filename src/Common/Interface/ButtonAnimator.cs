namespace Utils.UI;

/// <summary>A button pops when it is clicked.</summary>
public sealed class ButtonAnimator : Component
{
    [FromScene] private Button _button;
    [FromScene] private float clickScale = 1.2f;
    [FromScene] private float duration = 0.15f;
    private Vector3 _originScale;

    protected override void OnCreated()
    {
        _originScale = Object.LocalScale;
        _button.Click += Pop;
    }

    private void Pop()
    {
        Tween.Kill(Object);
        Tween.Line().Unscaled()
            .Then(Tween.Scale(Object, _originScale * clickScale, duration))
            .Then(Tween.Scale(Object, _originScale, duration));
    }
}
