/*
 * Awaiter contract without a value; in Promise, GetResult throws the stored error.
 */
using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

public interface IAsyncAwaiter : INotifyCompletion
{
    bool IsCompleted { get; }

    void GetResult();
}
