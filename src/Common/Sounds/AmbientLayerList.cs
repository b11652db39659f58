namespace Velko.SoundSystem;

/// <summary>Ambient layers to be found by their names.</summary>
public class AmbientLayerList : Asset
{
    [FromScene] public AmbientLayer[] ambientList = [];
    private Dictionary<string, AmbientLayer>? _ambientDict;

    public void Initialize() => _ambientDict ??= ambientList.ToDictionary(layer => layer.AssetName);

    public AmbientLayer? GetLayer(string layerName)
    {
        if (_ambientDict!.TryGetValue(layerName, out var layer))
            return layer;
        Log.Error($"Can't find ambient layer - {layerName}");
        return null;
    }
}
