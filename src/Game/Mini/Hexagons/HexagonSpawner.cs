namespace MiniGames.Games.Hexagons;

public sealed class HexagonSpawner : Component
{
    [FromScene] private Hexagon hexagonProto;
    [FromScene] private SceneObject root;
    [FromScene] private HexGrid tilemap;
    private int _spawned;

    public Hexagon Spawn()
    {
        var hexagon = SceneObject.Copy(hexagonProto, root);
        hexagon.Object.Name += ++_spawned;
        hexagon.Inject(tilemap);
        return hexagon;
    }

    public void Remove(Hexagon hexagon) => hexagon.Object.Destroy();
}
