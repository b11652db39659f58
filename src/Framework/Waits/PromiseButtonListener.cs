namespace Quarn.Core.Asyncs.UI;

/// <summary>Completes a wait when its button is clicked.</summary>
public sealed class PromiseButtonListener : IDisposable
{
    private readonly Button _button;
    private readonly PromiseCompletionSource<Button> _completionSource;

    public PromiseButtonListener(Button button, PromiseCompletionSource<Button> completionSource)
    {
        _button = button;
        _completionSource = completionSource;
        button.Click += OnClick;
    }

    public void Dispose() => _button.Click -= OnClick;

    private void OnClick() => _completionSource.SetResult(_button);
}
