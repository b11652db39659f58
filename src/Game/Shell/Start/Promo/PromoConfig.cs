using Quarn.Core.App;

namespace StartScene;

/// <summary>Another game of ours, which the title screen offers in Russian.</summary>
public sealed class PromoConfig : Asset
{
    [FromScene] private string _id = "";
    [FromScene] private CrosspromoPlatformLink[] _links = [];

    public string Id => _id;

    /// <summary>While nobody has named its page, nothing is offered.</summary>
    public bool HasLinks => _links.Length > 0;

    /// <summary>Empty when this platform has none.</summary>
    public string GetLink(QuarnPlatform platform)
    {
        if (Array.Find(_links, link => link.Platform == platform) is { } found)
            return found.Link;
        Log.Error($"Cant find {platform} link for crosspromo with id: {_id}", this);
        return "";
    }
}
