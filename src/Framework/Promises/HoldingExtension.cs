namespace Quarn.Core.Asyncs;

public static class HoldingExtension
{
    /// <summary>
    /// Keeps a handle until the flow ends or is terminated, or the object is destroyed, whichever comes first:
    /// <c>using var fade = await pauseFade.Lock().HeldBy(this);</c>
    /// </summary>
    /// <remarks>A terminated flow never goes on, so its using and finally blocks don't run. This one hears of it.</remarks>
    public static Holding HeldBy(this IDisposable handle, Component owner) => handle.HeldBy(owner == null ? null! : owner.Object);

    /// <inheritdoc cref="HeldBy(IDisposable, Component)"/>
    public static Holding HeldBy(this IDisposable handle, SceneObject owner)
    {
        if (owner != null)
            return new Holding(handle, owner);
        // A flow that wakes after its object's end must not leave the handle behind.
        handle.Dispose();
        return new Holding(new DisposableCallback(null), null);
    }

    /// <summary>The same for services, which belong to no object: until the flow ends or is terminated.</summary>
    public static Holding Held(this IDisposable handle) => new(handle, null);
}
