namespace GamesStartScene.Reward;

/// <summary>Knows where a game is started from: gifts come from there.</summary>
public interface IGamesLocations
{
    SceneObject FindMiniGameLocation(string gameId);
}
