namespace GamesStartScene.Reward;

/// <summary>All houses below it.</summary>
public sealed class MiniGamesTiles : Component
{
    [FromScene] private SceneObject _defaultLocation;
    private ILookup<string, SceneObject>? _tiles;

    public SceneObject FindMiniGameLocation(string gameId) => Find(gameId) ?? _defaultLocation;

    public SceneObject? Find(string gameId) => (_tiles ??= FindTiles())[gameId].FirstOrDefault();

    private ILookup<string, SceneObject> FindTiles() => Object.FindAll<MenuTile>().Select(tile => (tile.GameId, tile.Object))
        .Concat(Object.FindAll<MenuGameLegacy>().Select(tile => (tile.GameId, tile.Object)))
        .ToLookup(tile => tile.GameId, tile => tile.Object);
}
