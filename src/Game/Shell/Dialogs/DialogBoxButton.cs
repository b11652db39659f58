namespace Utils.UI.Dialogs;

public delegate void DialogBoxButtonEvent(DialogBoxButton sender);

/// <summary>A button of a dialog. It pops up when the dialog stands.</summary>
public sealed class DialogBoxButton : Component
{
    [FromScene] public DialogBoxResult result;
    [FromScene] private Button button;
    [FromScene] private Text? text;
    [FromScene] private float upScaleFactor = 1.2f;
    [FromScene] private float upScaleDuration = 0.15f;
    [FromScene] private float scaleDuration = 0.15f;
    private Vector3 _originScale;

    public event DialogBoxButtonEvent? onClick;

    internal bool Interactive
    {
        set => button.Interactive = value;
    }

    public void SetText(string value)
    {
        if (text != null)
            text.Value = value;
    }

    public void SetInitScale()
    {
        Tween.Kill(Object);
        Object.LocalScale = Vector3.Zero;
    }

    public Tween ShowTween()
    {
        Tween.Kill(Object);
        return Tween.Line().Unscaled()
            .Then(Tween.Scale(Object, _originScale * upScaleFactor, upScaleDuration))
            .Then(Tween.Scale(Object, _originScale, scaleDuration));
    }

    public Tween HideTween()
    {
        Tween.Kill(Object);
        return Tween.Scale(Object, Vector3.Zero, scaleDuration).Unscaled();
    }

    protected override void OnCreated()
    {
        _originScale = Object.LocalScale;
        button.Click += () => onClick?.Invoke(this);
    }
}
