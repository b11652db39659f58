namespace GamesStartScene.Reward;

/// <summary>All houses below it.</summary>
public sealed class MiniGamesTiles : Component
{
    [FromScene] private SceneObject _defaultLocation;
    private List<MenuTile>? _tiles;

    public IReadOnlyList<MenuTile> Tiles => _tiles ??= Object.FindAll<MenuTile>();

    public SceneObject FindMiniGameLocation(string gameId) => Find(gameId) ?? _defaultLocation;

    public SceneObject? Find(string gameId) => Tiles.FirstOrDefault(tile => tile.GameId == gameId)?.Object;
}
