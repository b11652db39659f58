namespace AutoBuilder;

/// <summary>What the build knows of its version.</summary>
public sealed class AppVersion
{
    public int baseBuildNumber;
    public int major = 1;
    public int minor;

    public string GetVersionName() => $"{major}.{minor}";
}
