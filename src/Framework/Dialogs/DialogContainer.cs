using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>
/// Runs one dialog: fills it, shows it and waits for its answer. Disposing it hides and destroys the dialog,
/// whether it has answered, failed or been abandoned.
/// </summary>
public sealed class DialogContainer<TDialogPayload, TDialogResult> : IDisposable
{
    private readonly SceneObject _gameObject;
    private readonly TDialogPayload _payload;
    private bool _isDisposed;

    public DialogContainer(SceneObject gameObject, DialogsAssetHandler assetHandler, TDialogPayload payload)
    {
        _gameObject = gameObject;
        _payload = payload;
        // Released with the object, whoever destroys it.
        gameObject.Own(assetHandler);
        if (gameObject.Get<IDisposable>() is { } disposable)
            gameObject.Own(disposable);
    }

    public async Promise<TDialogResult> Run()
    {
        _gameObject.Get<IDialogEntered<TDialogPayload>>()?.Entered(_payload);
        if (_gameObject.Get<IDialogLoad>() is { } load)
            await load.Load();
        await Required<IDialogAnimator>().SetValueAsync(true);
        _gameObject.Get<IDialogShown>()?.Shown();
        return await Required<IDialogResult<TDialogResult>>().WaitResult();
    }

    public void Cancel() => Required<IDialogResult<TDialogResult>>().Cancel();

    public void Dispose()
    {
        if (_isDisposed || _gameObject == null)
            return;
        _isDisposed = true;
        _gameObject.Promise(HideAndDestroy);
    }

    private async Promise HideAndDestroy()
    {
        try
        {
            _gameObject.Get<IDialogHide>()?.Hide();
            await _gameObject.PromiseAll(DialogHideAsync, AnimatorHideAsync);
        }
        finally
        {
            _gameObject.Destroy();
        }
    }

    private async Promise DialogHideAsync()
    {
        if (_gameObject.Get<IDialogHideAsync>() is { } hide)
            await hide.HideAsync();
    }

    private Promise AnimatorHideAsync() => Required<IDialogAnimator>().SetValueAsync(false);

    private T Required<T>() where T : class =>
        _gameObject.Get<T>() ?? throw new InvalidOperationException($"The dialog '{_gameObject.Name}' has no {typeof(T).Name}");
}
