namespace Engine;

/// <summary>A state of an animator as it was at one moment.</summary>
public readonly record struct AnimatorState(string Name, string Path, int Layer, float Length, float Seconds)
{
    public int Id => Animator.Id(Name);

    /// <summary>Of the name together with its layer's: "Eyes.Blink".</summary>
    public int PathId => Animator.Id(Path);

    public bool Is(string nameOrPath) => nameOrPath == Name || nameOrPath == Path;
}
