namespace Quarn.Core.Asyncs.UI;

public static class UIPromise
{
    /// <summary>The first of the buttons that is clicked.</summary>
    public static async Promise<Button> WaitClickAsync(params IEnumerable<Button> buttons)
    {
        var click = new PromiseCompletionSource<Button>();
        var listeners = new Disposables(buttons.Select(button => new PromiseButtonListener(button, click)));
        // A terminated flow doesn't come to the line after the await.
        click.terminate += listeners.Dispose;
        var clicked = await click.promise;
        listeners.Dispose();
        return clicked;
    }
}
