namespace Engine;

/// <summary>Whatever the engine makes and can destroy. From the destruction on it equals null.</summary>
public abstract class EngineObject
{
    private static int s_serials;

    /// <summary>Unique while the program runs.</summary>
    public int Serial { get; } = Interlocked.Increment(ref s_serials);

    internal bool IsGone { get; private protected set; }

    public static bool operator ==(EngineObject? a, EngineObject? b) =>
        ReferenceEquals(a, b) || (a is null && b!.IsGone) || (b is null && a!.IsGone);

    public static bool operator !=(EngineObject? a, EngineObject? b) => !(a == b);

    // A destroyed object stays itself for sets and dictionaries.
    public override bool Equals(object? other) => ReferenceEquals(this, other);

    public override int GetHashCode() => Serial;

    internal void MarkGone() => IsGone = true;
}
