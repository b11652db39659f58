using System.Collections;

namespace Velko.Asyncs;

public static class CoroutinesExtension
{
    public static AsyncChain AsAsync(this IEnumerator coroutine) => Planner.Chain().AddCoroutine(coroutine);

    public static AsyncChain AsAsync(this Operation operation) => Planner.Chain().AddAsyncOperation(() => operation);
}
