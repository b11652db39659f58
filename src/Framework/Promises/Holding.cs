using System.Runtime.CompilerServices;

namespace Quarn.Core.Asyncs;

/// <summary>A handle on its way to the flow that will hold it.</summary>
public sealed class Holding(IDisposable handle, SceneObject? owner)
{
    public Held GetAwaiter()
    {
        var held = new Held(handle, owner);
        return owner is null ? held : owner.Own(held);
    }

    /// <summary>
    /// Lets the flow go on at once, but counts as something it still waits for: so it hears when the flow is terminated.
    /// </summary>
    public sealed class Held(IDisposable handle, SceneObject? owner) : INotifyCompletion, ITerminatePromiseListener, IDisposable
    {
        public bool IsCompleted { get; private set; }

        public void OnCompleted(Action continuation) => continuation();

        public IDisposable GetResult() => this;

        public void OnTerminatePromise() => Dispose();

        public void Dispose()
        {
            if (IsCompleted)
                return;
            IsCompleted = true;
            owner?.Disown(this);
            handle.Dispose();
        }
    }
}
