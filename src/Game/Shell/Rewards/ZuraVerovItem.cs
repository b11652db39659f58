namespace Zuraverov.Config;

/// <summary>One thing that can stand in the doll house. Saves know it by its asset name.</summary>
public sealed class ZuraVerovItem : Asset
{
    public ZuraVerovItem() { }

    public ZuraVerovItem(string name) => AssetName = name;

    /// <summary>What comes with it, as a shelf brings its supports.</summary>
    [FromScene] public ZuraVerovItem?[] dependencies = [];
}
