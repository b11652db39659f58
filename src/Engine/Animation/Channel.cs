namespace Engine;

/// <summary>One value that an animator drives.</summary>
internal abstract class Channel
{
    /// <summary>Sets the value that the layers have now; what no state drives any more goes back.</summary>
    public abstract void Apply(LayerPlay[] layers);

    /// <summary>Gives the value back.</summary>
    public abstract void Release();
}
