namespace Quarn.Core.App;

public static class Configurations
{
    public const string Default = "Default";
    public const string Apk = "Apk";
}
