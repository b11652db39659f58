namespace Quarn.Core.App;

/// <summary>Where the program can be had.</summary>
public sealed class AppUrlsConfig : Asset
{
    [FromScene] private string _iosUrl = "";
    [FromScene] private string _androidUrl = "";
    [FromScene] private string _defaultUrl = "";

    /// <summary>Where none is written down here, that of the settings.</summary>
    public string url => QuarnPlatformExtension.GetCurrentPlatform() switch
    {
        QuarnPlatform.Android => _androidUrl,
        QuarnPlatform.iOS => _iosUrl,
        _ => _defaultUrl,
    } is { Length: > 0 } own ? own : ProgramSettings.Get("updatePage");

    public bool hasPage => Uri.TryCreate(url, UriKind.Absolute, out var page) && page.Scheme == "https";
}
