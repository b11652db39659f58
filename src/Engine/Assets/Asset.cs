namespace Engine;

/// <summary>Something that is loaded by name. Configuration types derive from it; one shared object a file for the whole process.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>The name of its file, without folder and ending.</summary>
    public string AssetName { get; protected internal set; } = "";

    /// <summary>Its values are set. Games that change them at run time put the start values here.</summary>
    protected virtual void OnLoaded() { }

    internal void Load() => Guard.Run(OnLoaded, this);

    public override string ToString() => $"{GetType().Name} '{AssetName}'";
}
