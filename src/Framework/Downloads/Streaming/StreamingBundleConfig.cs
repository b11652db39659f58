using Quarn.Core.Asyncs;

namespace Utils.Streaming;

/// <summary>Pictures by name, in the variant of the current language where there is one. Each is loaded once and held until it is unloaded.</summary>
public sealed class StreamingBundleConfig : Asset
{
    [FromScene] private string _pathPrefix = "Assets/ZuraVerov/UI/Reward/PreviewsBundle/";
    [FromScene] private List<StreamingImageLangPostfix> _langPostfixes = [];
    [FromScene] private string _sourceExt = ".png";
    private readonly Dictionary<string, LoadAddressableReference<Sprite>> _sprites = [];

    /// <summary>None when there is no such picture; the next call looks again.</summary>
    public async Promise<Sprite?> Load(string imageFileName)
    {
        // Also while it is still on its way to somebody else.
        if (_sprites.TryGetValue(imageFileName, out var known))
            return await known.WaitComplete();
        var reference = new LoadAddressableReference<Sprite>(FormatPathWithLang(imageFileName));
        if (!reference.AddressableResourceExists())
            reference = new LoadAddressableReference<Sprite>(FormatPath(imageFileName));
        _sprites.Add(imageFileName, reference);
        var sprite = await reference.Load();
        if (sprite == null && _sprites.GetValueOrDefault(imageFileName) == reference)
            _sprites.Remove(imageFileName);
        return sprite;
    }

    public void Unload(string imageFileName)
    {
        if (_sprites.Remove(imageFileName, out var reference))
            reference.Unload();
    }

    public void UnloadAll()
    {
        foreach (var reference in _sprites.Values)
            reference.Unload();
        _sprites.Clear();
    }

    public string FormatPathWithLang(string imageFileName) => _pathPrefix + imageFileName + GetLangPostfix() + _sourceExt;

    public string FormatPath(string imageFileName) => _pathPrefix + imageFileName + _sourceExt;

    public string GetLangPostfix() => _langPostfixes.Find(entry => entry.LangCode == Terms.Language)?.Postfix ?? "";
}

/// <summary>What names of pictures end with in one language.</summary>
public sealed class StreamingImageLangPostfix
{
    [FromScene] private string _langCode = "";
    [FromScene] private string _postfix = "";

    /// <summary>The language's name, such as "Russian".</summary>
    public string LangCode => _langCode;

    public string Postfix => _postfix;
}
