namespace Quarn.Core.App;

public sealed class AppVersionConfig : Asset
{
    [FromScene] public int major = 1;
    [FromScene] public int minor;

    public string GetVersionName() => $"{major}.{minor}";
}
