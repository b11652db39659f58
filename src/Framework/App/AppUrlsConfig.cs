namespace Quarn.Core.App;

/// <summary>Where the program can be had.</summary>
public sealed class AppUrlsConfig : Asset
{
    [FromScene] private string _iosUrl = "";
    [FromScene] private string _androidUrl = "";
    [FromScene] private string _defaultUrl = "";

    public string url => QuarnPlatformExtension.GetCurrentPlatform() switch
    {
        QuarnPlatform.Android => _androidUrl,
        QuarnPlatform.iOS => _iosUrl,
        _ => _defaultUrl,
    };
}
