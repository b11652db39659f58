using AutoBuilder;

namespace Quarn.Core.App;

/// <summary>Version, kind and store of the running build.</summary>
public sealed class BuildInfo : Asset
{
    private static readonly Version s_version = typeof(BuildInfo).Assembly.GetName().Version!;

    [FromScene] public int major = s_version.Major;
    [FromScene] public int minor = s_version.Minor;
    [FromScene] public int internalBuildIndex = s_version.Build;
    [FromScene] public BuildType buildType = BuildType.Release;
    [FromScene] public BuildStore BuildStore;

    private readonly Dictionary<string, BuildStore> _availableStores = new()
    {
        ["GP_AAB"] = BuildStore.GooglePlay,
        ["RU_APK"] = BuildStore.RuStore,
        ["APP_GALLERY"] = BuildStore.AppGallery,
        ["APP_STORE"] = BuildStore.AppStore,
    };

    private string? _configurationName;

    /// <summary>Known names also set the store.</summary>
    [FromScene]
    public string? ConfigurationName
    {
        get => _configurationName;
        set
        {
            _configurationName = value;
            BuildStore = _availableStores.GetOrDefault(value ?? "", BuildStore);
        }
    }

    /// <summary>Only then there are tools to cheat with.</summary>
    public bool IsForDevelopers => buildType == BuildType.Debug || Folders.SourceTree != null;

    public void Init(AppVersion version, int buildIndex)
    {
        major = version.major;
        minor = version.minor;
        internalBuildIndex = buildIndex;
    }

    public string GetVersionName() => $"{major}.{minor}";

    public string GetFullVersionName() => $"{major}.{minor}.{internalBuildIndex}";

    /// <summary>How downloads are addressed.</summary>
    public string GetBucketVersionName(BuildType type) => type == BuildType.None ? GetVersionName() : GetFullVersionName();
}
