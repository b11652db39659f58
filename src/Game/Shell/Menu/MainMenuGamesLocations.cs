namespace GamesStartScene.Reward;

public sealed class MainMenuGamesLocations(MiniGamesTiles tiles) : IGamesLocations
{
    public SceneObject FindMiniGameLocation(string gameId) => tiles.FindMiniGameLocation(gameId);
}
