using GamesStartScene.Reward;

namespace Submenus;

/// <summary>All games of a smaller menu.</summary>
public sealed class MiniGamesTilesSubmenu : Component, IGamesLocations
{
    [FromScene] private SceneObject _defaultLocation;
    private List<LaunchGameButton>? _tiles;

    public IReadOnlyList<LaunchGameButton> Tiles => _tiles ??= Object.FindAll<LaunchGameButton>();

    public SceneObject FindMiniGameLocation(string gameId) => Tiles.FirstOrDefault(tile => tile.Game == gameId)?.Object ?? _defaultLocation;
}
