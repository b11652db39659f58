using Utils.Lighting.Internal;

namespace Utils.Lighting;

/// <summary>Finds out in each frame which lamp of a scene shines on what.</summary>
public sealed class LightSystem : Component
{
    private readonly Dictionary<int, LightLayer> _layers = [];

    public LightLayer GetLayer(int layer)
    {
        if (!_layers.TryGetValue(layer, out var found))
            _layers[layer] = found = new LightLayer();
        return found;
    }

    /// <summary>Once more when lamps or things have come or gone.</summary>
    public void SortObjectsByLayers()
    {
        _layers.Clear();
        foreach (var source in Scenes.FindAll<LightSource>())
            GetLayer(source.lightLayer).AddSource(source);
        foreach (var target in Scenes.FindAll<LightTarget>())
            GetLayer(target.lightLayer).AddTarget(target);
    }

    protected override void OnCreated() => SortObjectsByLayers();

    protected override void OnFrame()
    {
        foreach (var layer in _layers.Values)
            layer.Update();
    }
}
