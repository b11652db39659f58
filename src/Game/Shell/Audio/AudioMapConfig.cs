namespace Metagame.Audio;

/// <summary>The spoken letters, numbers and words of one language. Ids are written small.</summary>
public class AudioMapConfig : Asset
{
    [FromScene] private string _languageCode = "";
    [FromScene] private List<AudioMapData> _items = [];
    private Dictionary<string, Sound?>? _itemsMap;

    public string LanguageCode => _languageCode;

    public IReadOnlyDictionary<string, Sound?> ItemsMap => _itemsMap ??= Map();

    private Dictionary<string, Sound?> Map()
    {
        var map = new Dictionary<string, Sound?>();
        foreach (var item in _items)
            if (!map.TryAdd(item.Id, item.Audio))
                Log.Error($"'{item.Id}' stands twice", this);
        return map;
    }
}
