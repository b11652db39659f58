using Quarn.Core.App;

namespace StartScene;

/// <summary>A game's page, for those who play on one platform.</summary>
public sealed class CrosspromoPlatformLink
{
    [FromScene] private QuarnPlatform _platform;
    [FromScene] private string _link = "";

    public QuarnPlatform Platform => _platform;

    public string Link => _link;
}
