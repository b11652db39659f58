namespace Quarn.Core.Asyncs;

/// <summary>Engine operations for code that works with tasks. How it went, the operation tells.</summary>
public static class AsyncOperationExtension
{
    public static Task ToTask(this Operation asyncOperation) => asyncOperation.ToTask((Action<float>?)null);

    /// <summary>Tells the progress after every frame until it is done.</summary>
    public static async Task ToTask(this Operation asyncOperation, Action<float>? progress)
    {
        while (!asyncOperation.IsDone)
        {
            await Task.Yield();
            progress?.Invoke(asyncOperation.Progress);
        }
    }

    /// <inheritdoc cref="ToTask(Operation, Action{float}?)"/>
    public static Task ToTask(this Operation asyncOperation, IAsyncOperationProgressListener listener) => asyncOperation.ToTask(listener.Report);
}
