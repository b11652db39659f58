namespace Quarn.ContentPackages;

/// <summary>Where a package lies when the program starts for the first time.</summary>
public enum BundleType { None, BuildIn, Remote }

/// <summary>Which packages are made, as a file describes them.</summary>
public sealed class ContentPackagesConfig
{
    /// <summary>Games.</summary>
    public List<ContentPackage> ContentPackages { get; set; } = [];

    /// <summary>Whatever else shall be a package of its own.</summary>
    public List<CustomAssetBundle> CustomBundles { get; set; } = [];

    public static ContentPackagesConfig Read(string file)
    {
        var config = new ContentPackagesConfig();
        DataValues.Fill(config, DataNode.Of(file), null);
        return config;
    }
}

/// <summary>Some games that come together.</summary>
public sealed class ContentPackage
{
    public string Name { get; set; } = "";

    /// <summary>False: its games stay in the program.</summary>
    public bool Enabled { get; set; } = true;

    public BundleType BundleType { get; set; } = BundleType.Remote;

    /// <summary>All that lies in a scene's folder goes along.</summary>
    public List<string> Scenes { get; set; } = [];

    public ScenesFiler? Filter { get; set; }

    /// <summary>What the games use from elsewhere in the program, such as their voices: `content/voices/*/hotel-*.ogg`.</summary>
    public List<string> Files { get; set; } = [];
}

/// <summary>Chooses scenes by their folder instead of their names. Those of earlier packages are passed over.</summary>
public sealed class ScenesFiler
{
    /// <summary>`Game/Learning` takes all learning games.</summary>
    public string StartWith { get; set; } = "";
}

/// <summary>A package without scenes.</summary>
public sealed class CustomAssetBundle
{
    public string Name { get; set; } = "";

    public BundleType BundleType { get; set; } = BundleType.Remote;

    /// <summary>Parts of the program, as in ContentPackage. A game that lists one of them too needs this package.</summary>
    public List<string> Files { get; set; } = [];

    /// <summary>A folder beside the description whose files the program doesn't have.</summary>
    public string Folder { get; set; } = "";
}
