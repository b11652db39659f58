using Quarn.Core.Asyncs;

namespace Quarn.Addressable;

public static class AsyncOperationHandleExtension
{
    /// <summary>The loaded asset, or none when the load failed. Whoever asked still releases the operation.</summary>
    public static async Promise<T?> ToPromise<T>(this Operation<T> asyncOperation)
    {
        while (!asyncOperation.IsDone)
            await Promise.Yield();
        return asyncOperation.Result;
    }
}
