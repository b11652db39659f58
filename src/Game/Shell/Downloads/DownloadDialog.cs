using Quarn.Core;

namespace Quarn.Download.UI;

public enum DownloadDialogResult { None, Ok, Cancel, Close }

/// <summary>Says something and waits for one of its buttons. The first press counts.</summary>
public abstract class DownloadDialogBase<T> : Component
{
    [FromScene] private VisibleAnimator _visibleAnimator;
    [FromScene] private Text _title;
    [FromScene] private Text _text;
    private TaskCompletionSource<T>? _completionSource;

    public async Task<T> ShowDialog(string title, string text)
    {
        (_title.Value, _text.Value) = (title, text);
        _visibleAnimator.SetVisible(true);
        var buttons = Object.FindAll<DownloadDialogButtonBase<T>>();
        var answer = _completionSource = new TaskCompletionSource<T>();
        foreach (var button in buttons)
        {
            button.click -= Answer;
            button.click += Answer;
        }
        try
        {
            return await answer.Task;
        }
        finally
        {
            foreach (var button in buttons)
                button.click -= Answer;
            _visibleAnimator.SetVisible(false);
        }
    }

    private void Answer(T result) => _completionSource?.TrySetResult(result);
}

public sealed class DownloadDialog : DownloadDialogBase<DownloadDialogResult>;

/// <summary>One of the answers.</summary>
public abstract class DownloadDialogButtonBase<T> : Component
{
    [FromScene] private T _dialogResult;
    [FromScene] private Button _button;

    public event Action<T>? click;

    public void Call() => click?.Invoke(_dialogResult);

    protected override void OnCreated() => _button.Click += Call;
}

public sealed class DownloadDialogButton : DownloadDialogButtonBase<DownloadDialogResult>;
