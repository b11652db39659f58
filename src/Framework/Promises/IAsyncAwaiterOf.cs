/*
 * Awaiter contract with a value, covariant for results of reference types.
 */
using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

public interface IAsyncAwaiter<out T> : INotifyCompletion
{
    bool IsCompleted { get; }

    T GetResult();
}
