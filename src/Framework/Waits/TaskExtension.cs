namespace Quarn.Core.Asyncs;

/// <summary>Promises for code that works with tasks, and the other way round. Errors travel on, and a terminated promise is a finished task.</summary>
public static class TaskExtension
{
    public static async Task ToTask(this Promise promise) => await promise;

    public static async Task<T> ToTask<T>(this Promise<T> promise) => await promise;

    /// <summary>Completes on the main thread. The task goes on when the promise is terminated.</summary>
    public static Promise ToPromise(this Task task)
    {
        var promise = new Promise();
        TaskToPromise(task, promise);
        return promise;
    }

    /// <inheritdoc cref="ToPromise(Task)"/>
    public static Promise<T> ToPromise<T>(this Task<T> task)
    {
        var promise = new Promise<T>();
        TaskToPromise(task, promise);
        return promise;
    }

    private static async void TaskToPromise(Task task, Promise promise)
    {
        try
        {
            await task;
        }
        catch (Exception error)
        {
            promise.SetException(error);
            return;
        }
        promise.SetResult();
    }

    private static async void TaskToPromise<T>(Task<T> task, Promise<T> promise)
    {
        T result;
        try
        {
            result = await task;
        }
        catch (Exception error)
        {
            promise.SetException(error);
            return;
        }
        promise.SetResult(result);
    }
}
