/*
 * Completes a wait that carries no value; the Completed hook runs before the posted continuation.
 */
namespace Quarn.Core.Asyncs;

/// <inheritdoc/>
public class AsyncAwaiter : AsyncAwaiter<VoidTaskResult>
{
    public void Complete()
    {
        Complete(VoidTaskResult.Empty);
        Completed();
    }

    protected virtual void Completed() { }
}
