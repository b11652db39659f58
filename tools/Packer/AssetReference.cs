namespace Quarn.ContentPackages;

/// <summary>A file of the program, and who wants it.</summary>
/// <param name="path">As it lies in the program: `games/Game/Mini/Ship/ship.svg`.</param>
public sealed class AssetReference(string path)
{
    public string Path => path;

    public List<ContentPackage> UsedInPackages { get; } = [];

    public CustomAssetBundle? UsedInCustomBundle { get; set; }

    /// <summary>The first package that has wanted it.</summary>
    public ContentPackage? MasterPackage => UsedInPackages.FirstOrDefault();

    public void AddPackage(ContentPackage package)
    {
        if (!UsedInPackages.Contains(package))
            UsedInPackages.Add(package);
    }

    /// <summary>The package file that it goes into. What several games want goes into one that all of them need.</summary>
    public string BundleName => UsedInCustomBundle?.Name ?? (UsedInPackages.Count == 1 ? MasterPackage!.Name : MasterPackage!.Name + "_shared");
}
