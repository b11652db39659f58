namespace Quarn.Core.Asyncs;

public static class TaskCompletionSourceExtension
{
    /// <summary>Completes it if there is one.</summary>
    public static void SafeCompleteAndNull<T>(this TaskCompletionSource<T>? completion, T result) => completion?.SetResult(result);
}
