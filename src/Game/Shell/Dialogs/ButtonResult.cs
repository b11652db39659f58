namespace Utils.UI.Window;

public delegate void ButtonResultDelegate<T>(T result);

/// <summary>A button that answers its window.</summary>
public abstract class ButtonResult<T> : Component
{
    [FromScene] private T result = default!;
    [FromScene] private Button button;

    public event ButtonResultDelegate<T>? onClick;

    protected override void OnCreated() => button.Click += () => onClick?.Invoke(result);
}
